using Quarn.Controls.Layout;
using Quarn.Core.Asyncs;

namespace GamesStartScene.Settings;

/// <summary>Opens the ways to begin anew.</summary>
public sealed class ProgressSettings : Component
{
    [FromScene] private LayoutRectPointerEvents _progressButton;
    [FromScene] private ProgressWindowController _progressWindow;

    protected override void OnCreated() => _progressButton.Click += _ => _progressButton.Object.Promise(_progressWindow.ShowDialog);
}
