using Quarn.Controls.Layout;

namespace GamesStartScene.Settings;

/// <summary>A switch with a picture for on and one for off.</summary>
public sealed class SettingsToggleButton : Component
{
    [FromScene] private LayoutRectPointerEvents _button;
    [FromScene] private Picture _icon;
    [FromScene] private Sprite _on;
    [FromScene] private Sprite _off;
    private bool _checked;

    /// <summary>After a tap.</summary>
    public event Action? CheckedChanged;

    public bool Checked
    {
        get => _checked;
        set
        {
            _checked = value;
            _icon.Sprite = value ? _on : _off;
        }
    }

    protected override void OnCreated() => _button.Click += args =>
    {
        if (args.EventData.IsEcho)
            return;
        Checked = !Checked;
        CheckedChanged?.Invoke();
    };
}
