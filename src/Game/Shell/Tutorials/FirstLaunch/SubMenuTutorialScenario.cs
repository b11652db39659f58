using GamesStartScene;
using Quarn.Core.Asyncs;

namespace MetaGame.Tutorials;

/// <summary>On the first launch a smaller menu shows by itself how it is used, unless the child touches it.</summary>
public sealed class SubMenuTutorialScenario : Component
{
    [FromScene] private AutoTapScenario _autoTapScenario;
    [Inject] private InteractionService _interactionService;
    private bool _allowTutorial;

    /// <summary>The way leads on by itself, also in the next menu.</summary>
    public bool IsLeading => _allowTutorial && !_autoTapScenario.IsStopped;

    public void Init(bool allowTutorial) => _allowTutorial = allowTutorial;

    public async Promise Run()
    {
        if (_allowTutorial)
            await Object.PromiseAny(ShowAsync, _autoTapScenario.StopWhenTouchedAsync);
    }

    private async Promise ShowAsync()
    {
        await _autoTapScenario.Run();
        // What the hand has tapped opens in a moment, and nothing else may.
        _interactionService.SetInteraction(false);
    }
}
