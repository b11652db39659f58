using CreativeGames.Games.Coloring.Configs;
using Quarn.Patterns.EventBus;

namespace CreativeGames.Games.Coloring;

public sealed class ColoringGameInstaller : Installer
{
    [FromScene] private ColoringThemeConfig _themes;

    public override void InstallBindings()
    {
        Bind(new EventBus());
        Bind(_themes);
    }
}
