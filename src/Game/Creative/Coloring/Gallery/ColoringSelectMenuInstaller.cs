using CreativeGames.Games.Coloring.Configs;
using CreativeGames.Games.Coloring.UserData;
using Quarn.Patterns.EventBus;

namespace CreativeGames.Games.Coloring;

public sealed class ColoringSelectMenuInstaller : Installer
{
    [FromScene] private ColoringThemeConfig _themes;
    [FromScene] private ColoringUserSave _save;

    public override void InstallBindings()
    {
        Bind(new EventBus());
        Bind(_themes);
        Bind(_save);
    }
}
