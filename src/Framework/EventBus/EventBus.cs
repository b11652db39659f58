using Quarn.Core.Asyncs;

namespace Quarn.Patterns.EventBus;

/// <inheritdoc/>
public class EventBus : IEventBus
{
    private readonly Dictionary<(Type Type, string Id), object> _invokers = [];

    public virtual void Subscribe<T>(string eventId, BusEvent<T> listener) => Invoker<T>(eventId).invoke += listener;

    public virtual void UnSubscribe<T>(string eventId, BusEvent<T> listener) => Invoker<T>(eventId).invoke -= listener;

    public virtual void Send<T>(string eventId, T e) => Invoker<T>(eventId).Invoke(e);

    public virtual Promise<T> WaitEvent<T>(string eventId, SceneObject listener) => Invoker<T>(eventId).WaitEvent(listener);

    /// <summary>Forgets subscribers and waits.</summary>
    public virtual void Clear() => _invokers.Clear();

    private EventInvoker<T> Invoker<T>(string eventId)
    {
        ArgumentNullException.ThrowIfNull(eventId);
        if (_invokers.TryGetValue((typeof(T), eventId), out var invoker))
            return (EventInvoker<T>)invoker;
        var added = new EventInvoker<T>();
        _invokers[(typeof(T), eventId)] = added;
        return added;
    }
}
