namespace Engine;

public class Button : Component, IPressable, IReleasable, IClickable
{
    private PressLook? _look;

    public bool Interactive { get; set; } = true;

    public event Action? Click;

    public void OnPointerDown(Pointer pointer)
    {
        if (Interactive)
            (_look ??= new PressLook(Object)).Press();
    }

    public void OnPointerUp(Pointer pointer) => _look?.Release();

    public void OnPointerClick(Pointer pointer) => Press();

    /// <summary>The same as a click.</summary>
    public void Press()
    {
        if (Interactive)
            Click?.Invoke();
    }
}
