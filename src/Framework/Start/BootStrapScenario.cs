using Quarn.Core.Asyncs;

namespace Quarn.Bootstrap;

/// <summary>A scene's first step that only waits for the start.</summary>
public class BootStrapScenario : Component
{
    [Inject] private IBootstrapService _bootstrapService;

    protected override void OnStarted() => Object.Promise(StartAsync);

    private async Promise StartAsync() => await _bootstrapService.WaitInitialize();
}
