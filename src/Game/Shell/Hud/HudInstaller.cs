using MetaGame.MiniGames.Progress;
using Quarn.Controls;
using Quarn.Controls.Layout;

namespace MetaGame;

/// <summary>What lies over every scene has a layout of its own.</summary>
public sealed class HudInstaller : Installer
{
    [FromScene] private ControlsSystem _controlsSystem;
    [FromScene] private LayoutSystem _layoutSystem;
    [FromScene] private ProgressItemFactory _progressItemFactory;

    public override void InstallBindings() => BindFields();
}
