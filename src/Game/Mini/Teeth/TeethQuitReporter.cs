using MetaGame;

namespace MiniGames.Games.Teeth;

public sealed class TeethQuitReporter : Component
{
    [Inject] private TeethAnalytics _analytics;
    [Inject] private EduGameExitMenu _exitMenu;

    protected override void OnCreated() => _exitMenu.Exit += _analytics.ReportQuit;

    protected override void OnDestroyed() => _exitMenu.Exit -= _analytics.ReportQuit;
}
