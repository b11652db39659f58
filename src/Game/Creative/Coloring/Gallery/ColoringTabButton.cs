using Quarn.Controls.Layout;

namespace CreativeGames.Games.Coloring;

/// <summary>Leads to the hall of a theme.</summary>
public sealed class ColoringTabButton : Component
{
    [FromScene] private LayoutRectPointerEvents _pointerEvents;
    [FromScene] private Animator _selectAnimator;

    public event Action? Selected;

    public void SetSelected(bool value) => _selectAnimator.Set("Selected", value);

    protected override void OnCreated() => _pointerEvents.Click += _ => Selected?.Invoke();
}
