using GamesStartScene;
using Quarn.Core.Asyncs;

namespace MetaGame.Tutorials;

/// <summary>On the first launch the village passes by once, and then a hand opens a house. The demonstration ends in that house.</summary>
public sealed class MainMenuTutorialScenario : Component
{
    [FromScene] private ScrollTutorialScenario _scrollTutorialScenario;
    [FromScene] private AutoTapScenario _autoTapScenario;
    [Inject] private InteractionService _interactionService;
    private bool _allowTutorial;

    public void Init(bool allowTutorial)
    {
        _allowTutorial = allowTutorial;
        if (!allowTutorial)
            return;
        _interactionService.SetInteraction(false);
        _scrollTutorialScenario.Init();
    }

    public async Promise Run()
    {
        if (!_allowTutorial)
            return;
        await _scrollTutorialScenario.Run();
        await _autoTapScenario.Run();
    }
}
