using Submenus;

namespace MetaGame.Tutorials;

public sealed class SubMenuGameTutorialInstaller : Installer
{
    [FromScene] private LaunchGameButton _tapAction;

    public override void InstallBindings() => Bind(_tapAction);
}
