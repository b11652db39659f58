namespace Velko.UI;

public delegate void WindowDelegate(WindowBase window);

/// <summary>Something that comes over the scene and goes again; a window controller shows it.</summary>
public class WindowBase : AnimatedWindow
{
    [FromScene] private Button? closeButton;
    [FromScene] public HideType hideType = HideType.Full;

    public event WindowDelegate? onHide;

    /// <summary>It wants to go.</summary>
    public event WindowDelegate? onClose;

    public virtual Tween Show() => Tween.Line()
        .Call(() => SetInteractable(false))
        .Then(Appearing.Animate())
        .Call(() => SetInteractable(true));

    public virtual Tween Hide() => Tween.Line()
        .Call(() => SetInteractable(false))
        .Then(Leaving.Animate())
        .Call(() => onHide?.Invoke(this));

    public virtual void Close() => onClose?.Invoke(this);

    protected override void OnInitialize()
    {
        if (closeButton != null)
            closeButton.Click += () => Close();
    }

    protected virtual void SetInteractable(bool value)
    {
        if (closeButton != null)
            closeButton.Interactive = value;
    }
}
