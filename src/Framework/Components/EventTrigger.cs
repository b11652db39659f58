namespace Quarn.Core;

/// <summary>Tells when its object is switched on and off, by an animation for example.</summary>
public class EventTrigger : Component
{
    public event Action? enable;

    public event Action? disable;

    protected override void OnEnabled() => enable?.Invoke();

    protected override void OnDisabled() => disable?.Invoke();
}
