using Quarn.Controls.Layout;
using Quarn.Core;

namespace MetaGame;

/// <summary>A back button that leaves at the first tap.</summary>
public class SingleExitMenu : Component, IExitMenu
{
    [FromScene] private LayoutRectPointerEvents _backButton;
    [FromScene] private BoolAnimator _visibleAnimator;

    public event Action? Exit;

    public void SetVisible(bool value) => _visibleAnimator.SetValue(value);

    protected override void OnCreated() => _backButton.Click += _ => Exit?.Invoke();
}
