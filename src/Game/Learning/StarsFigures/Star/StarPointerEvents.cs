namespace RodIroze.Games.StarsFigures.Star;

/// <summary>Answers already when the finger goes down: what flies is gone when it goes up.</summary>
public sealed class StarPointerEvents : Component, IPressable
{
    public event Action? Click;

    public void OnPointerDown(Pointer pointer) => Click?.Invoke();
}
