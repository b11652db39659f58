namespace MiniGames.Games.Teeth;

public sealed class TeethInstaller : Installer
{
    [FromScene] private TeethAnalytics _analytics;

    public override void InstallBindings() => BindFields();
}
