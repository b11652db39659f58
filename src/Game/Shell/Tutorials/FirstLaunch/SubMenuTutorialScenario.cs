using GamesStartScene;
using Quarn.Core.Asyncs;

namespace MetaGame.Tutorials;

/// <summary>On the first launch a smaller menu shows by itself how it is used.</summary>
public sealed class SubMenuTutorialScenario : Component
{
    [FromScene] private AutoTapScenario _autoTapScenario;
    [Inject] private InteractionService _interactionService;
    private bool _allowTutorial;

    public void Init(bool allowTutorial)
    {
        _allowTutorial = allowTutorial;
        if (allowTutorial)
            _interactionService.SetInteraction(false);
    }

    public async Promise Run()
    {
        if (_allowTutorial)
            await _autoTapScenario.Run();
    }
}
