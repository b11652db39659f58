using Quarn.Core.Asyncs;

namespace MetaGame.Tutorials;

/// <summary>
/// On the first launch the village passes by once, and then a hand opens a house. The demonstration ends in that house,
/// or as soon as the child touches the village: it stays where it is then, and what was touched answers.
/// </summary>
public sealed class MainMenuTutorialScenario : Component
{
    [FromScene] private ScrollTutorialScenario _scrollTutorialScenario;
    [FromScene] private AutoTapScenario _autoTapScenario;
    private bool _allowTutorial;

    /// <summary>The way leads on into the house by itself.</summary>
    public bool IsLeading => _allowTutorial && !_autoTapScenario.IsStopped;

    public void Init(bool allowTutorial)
    {
        _allowTutorial = allowTutorial;
        if (allowTutorial)
            _scrollTutorialScenario.Init();
    }

    public async Promise Run()
    {
        if (_allowTutorial)
            await Object.PromiseAny(ShowAsync, _autoTapScenario.StopWhenTouchedAsync);
    }

    private async Promise ShowAsync()
    {
        await _scrollTutorialScenario.Run();
        await _autoTapScenario.Run();
    }
}
