using Quarn.Bootstrap.Dialogs;
using Quarn.Controls.Layout;
using Quarn.Core;

namespace GamesStartScene.Settings;

/// <summary>Darkens the settings behind their smaller windows.</summary>
public sealed class SettingsSubWindowBlackout : Component
{
    [FromScene] private BoolAnimator _blackoutAnimator;
    [FromScene] private LayoutRectPointerEvents _blackoutButton;

    private readonly Standing _standing = new();

    public event Action<bool>? VisibleChanged;

    public event Action? Click;

    public void SetVisible(bool value)
    {
        _blackoutAnimator.SetValue(value);
        _standing.Begin();
        VisibleChanged?.Invoke(value);
    }

    protected override void OnCreated() => _blackoutButton.Click += _ =>
    {
        if (_standing.IsFirm)
            Click?.Invoke();
    };
}
