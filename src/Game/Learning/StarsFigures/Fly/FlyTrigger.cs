namespace RodIroze.Games.StarsFigures.Fly;

/// <summary>Notices whatever comes too near.</summary>
public sealed class FlyTrigger : Component, IContacts
{
    public event Action? TriggerEnter;

    public void OnContact(in Contact contact) => TriggerEnter?.Invoke();
}
