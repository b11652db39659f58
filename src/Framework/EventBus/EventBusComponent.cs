using Quarn.Core.Asyncs;

namespace Quarn.Patterns.EventBus;

/// <summary>A bus that stands in the scene.</summary>
public class EventBusComponent : Component, IEventBus
{
    private readonly EventBus _eventBusProxy = new();

    public virtual void Subscribe<T>(string eventId, BusEvent<T> listener) => _eventBusProxy.Subscribe(eventId, listener);

    public virtual void UnSubscribe<T>(string eventId, BusEvent<T> listener) => _eventBusProxy.UnSubscribe(eventId, listener);

    public virtual void Send<T>(string eventId, T e) => _eventBusProxy.Send(eventId, e);

    public virtual Promise<T> WaitEvent<T>(string eventId, SceneObject listener) => _eventBusProxy.WaitEvent<T>(eventId, listener);

    public virtual void Clear() => _eventBusProxy.Clear();
}
