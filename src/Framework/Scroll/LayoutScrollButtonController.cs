using Quarn.Core;

namespace Quarn.Controls.Layout;

/// <summary>An arrow beside a scroll. It shows while there is more to see on its side.</summary>
[Needs(typeof(BoolAnimator))]
public class LayoutScrollButtonController : Component
{
    [FromScene] private LayoutRectPointerEvents _pointerEvents;
    [FromScene] private BoolAnimator _boolAnimator;
    [FromScene] private Control _control;
    private bool? _visible;

    public event Action? Click;

    public bool Visible
    {
        set
        {
            if (_visible == value)
                return;
            _visible = value;
            _boolAnimator.SetValue(value);
            _control.Interactive = value;
        }
    }

    protected override void OnStarted() => _pointerEvents.Click += _ => Click?.Invoke();
}
