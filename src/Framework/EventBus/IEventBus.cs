using Quarn.Core.Asyncs;

namespace Quarn.Patterns.EventBus;

/// <summary>Lets the parts of a scene talk without knowing one another. A channel is an event type and an id.</summary>
public interface IEventBus
{
    void Subscribe<T>(string eventId, BusEvent<T> listener);

    void UnSubscribe<T>(string eventId, BusEvent<T> listener);

    /// <summary>Subscribers hear it in the order they came, then whoever waits goes on, all inside this call.</summary>
    void Send<T>(string eventId, T e);

    /// <summary>The next event; never, once the listening object is destroyed.</summary>
    Promise<T> WaitEvent<T>(string eventId, SceneObject listener);
}
