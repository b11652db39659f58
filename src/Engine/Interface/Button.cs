namespace Engine;

public class Button : Component, IPressable, IReleasable, IClickable
{
    private PressLook? _look;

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
}
