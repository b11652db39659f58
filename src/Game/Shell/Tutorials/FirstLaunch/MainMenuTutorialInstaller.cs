using GamesStartScene;
using Quarn.Controls.Layout;

namespace MetaGame.Tutorials;

public sealed class MainMenuTutorialInstaller : Installer
{
    [FromScene] private LayoutRect _scrollRect;
    [FromScene] private TutorialTapTarget _tapTarget;
    [FromScene] private MenuTileSubmenu _tutorialSubMenu;

    public override void InstallBindings()
    {
        Bind(new FirstLaunchTutorialScrollRect(_scrollRect));
        Bind(new MenuTileSubmenuAutoTapAction(_tutorialSubMenu, _tapTarget));
    }
}
