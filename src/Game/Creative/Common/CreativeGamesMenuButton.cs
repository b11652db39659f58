using Quarn.Controls;
using Quarn.Controls.Layout;

namespace CreativeGames;

/// <summary>An index tab of a drawer. The open one takes no taps; the others lie behind it.</summary>
public sealed class CreativeGamesMenuButton : Component
{
    [FromScene] private LayoutRectPointerEvents _pointerEvents;
    [FromScene] private Control _control;
    [FromScene] private SortGroup _sortingGroup;
    [FromScene] private Animator _animator;
    [FromScene] private int _page;
    private bool _isOn;
    private bool _interactive = true;

    public event Action<CreativeGamesMenuButton>? OnClick;

    public int Page => _page;

    /// <summary>Where a hand points.</summary>
    public SceneObject TutorialTransform => Object;

    public void SetState(bool isOn)
    {
        if (isOn != _isOn)
            _animator.Trigger(isOn ? "on" : "off");
        _isOn = isOn;
        _control.Interactive = _interactive && !isOn;
    }

    public void SetInteractive(bool value)
    {
        _interactive = value;
        _control.Interactive = value && !_isOn;
    }

    public void SetVisible(bool value) => _control.Visible = value;

    public void SetLayer(int layer) => _sortingGroup.Order = layer;

    protected override void OnStarted() => _pointerEvents.Click += _ => OnClick?.Invoke(this);
}
