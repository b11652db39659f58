namespace Engine;

public class Button : Component, IPressable, IReleasable, IClickable
{
    private PressLook? _look;

    /// <summary>The one that Enter presses, until something else is pressed or it is gone.</summary>
    protected internal static Button? Selected
    {
        get;
        set
        {
            if (field == value)
                return;
            var left = field;
            field = value;
            if (left != null)
                left.OnDeselect();
            if (value != null)
                value.OnSelect();
        }
    }

    public virtual bool Interactive { get; set; } = true;

    public event Action? Click;

    public virtual void OnPointerDown(Pointer pointer)
    {
        if (Interactive)
            (_look ??= new PressLook(Object)).Press();
    }

    public virtual void OnPointerUp(Pointer pointer) => _look?.Release();

    public void OnPointerClick(Pointer pointer) => Press();

    /// <summary>The same as a click.</summary>
    public void Press()
    {
        if (Interactive)
            Click?.Invoke();
    }

    /// <summary>Enter was pressed.</summary>
    public virtual void OnSubmit() => Press();

    internal static void Submit()
    {
        if (Pointers.Enabled && Selected != null)
            Guard.Run(Selected.OnSubmit, Selected);
    }

    internal override void Leave()
    {
        if (Selected == this)
            Selected = null;
    }

    protected virtual void OnSelect() { }

    protected virtual void OnDeselect() { }
}
