namespace RodIroze.Games.StarsFigures;

/// <summary>Answers already when the finger goes down: what passes by is gone when it goes up.</summary>
public abstract class PressEvents : Component, IPressable
{
    public event Action? Click;

    public void OnPointerDown(Pointer pointer) => Click?.Invoke();
}
