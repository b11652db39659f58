using Quarn.Controls;
using Quarn.Controls.Layout;

namespace GamesStartScene.Settings;

/// <summary>One of the languages.</summary>
public sealed class LanguageToggle : Component
{
    [FromScene] private string _languageCode = "";
    [FromScene] private Control _checked;
    [FromScene] private Control _unchecked;
    [FromScene] private LayoutRectPointerEvents _pointerEvents;

    public event Action<LanguageToggle>? Click;

    public string LanguageCode => _languageCode;

    public void SetChecked(bool value)
    {
        _checked.Visible = value;
        _unchecked.Visible = !value;
    }

    protected override void OnCreated() => _pointerEvents.Click += _ => Click?.Invoke(this);
}
