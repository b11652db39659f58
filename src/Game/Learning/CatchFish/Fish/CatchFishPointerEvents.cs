/// <summary>Answers already when the finger goes down: what swims is gone when it goes up.</summary>
public sealed class CatchFishPointerEvents : Component, IPressable
{
    public event Action? Click;

    public void OnPointerDown(Pointer pointer) => Click?.Invoke();
}
