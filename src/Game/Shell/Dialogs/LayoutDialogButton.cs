using Quarn.Controls.Layout;

namespace MetaGame.Dialogs;

/// <summary>A button of a menu's dialog, with its answer.</summary>
public abstract class LayoutDialogButton<T> : Component
{
    [FromScene] private T _result = default!;
    [FromScene] private LayoutRectPointerEvents _rectEvents;

    public delegate void ClickDelegate(T result);

    public event ClickDelegate? Click;

    protected override void OnCreated() => _rectEvents.Click += _ => Click?.Invoke(_result);
}
