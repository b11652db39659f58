namespace CoreUtils.Core.Triggers;

/// <summary>Runs actions when something touches its object or lets go.</summary>
public class TriggerListener : Component, IContacts
{
    private readonly TriggerEventArgs _triggerEventArgs = new();

    [FromScene] public ApplyAction[] enterAction = [];
    [FromScene] public ApplyAction[] exitAction = [];
    [FromScene] public TriggerFilter?[] filters = [];
    public TriggerEvent? onEnter;
    public TriggerEvent? onExit;

    public void OnContact(in Contact contact) => InvokeEvent(enterAction, onEnter, contact.Other);

    public void OnContactEnded(in Contact contact) => InvokeEvent(exitAction, onExit, contact.Other);

    public void InvokeEvent(ApplyAction[] actions, TriggerEvent? listener, Component other)
    {
        if (filters.Any(filter => filter != null && !filter.Filter(other)))
            return;
        _triggerEventArgs.other = other;
        listener?.Invoke(this, _triggerEventArgs);
        foreach (var action in actions)
            action.Apply();
    }
}
