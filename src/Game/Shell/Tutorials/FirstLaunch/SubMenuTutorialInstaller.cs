using Submenus;

namespace MetaGame.Tutorials;

public sealed class SubMenuTutorialInstaller : Installer
{
    [FromScene] private SelectSymbolSubmenuScenario _selectSymbolButtons;
    [FromScene] private SelectLetterTapAction _tapAction;

    public override void InstallBindings()
    {
        Bind(_selectSymbolButtons);
        Bind(_tapAction);
    }
}
