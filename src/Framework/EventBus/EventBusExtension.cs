using Quarn.Core.Asyncs;

namespace Quarn.Patterns.EventBus;

/// <summary>How everybody uses the bus: one channel for each event type.</summary>
public static class EventBusExtension
{
    public static void Subscribe<T>(this IEventBus bus, BusEvent<T> listener) => bus.Subscribe("", listener);

    /// <summary>Takes the same method of the same object as Subscribe did.</summary>
    public static void UnSubscribe<T>(this IEventBus bus, BusEvent<T> listener) => bus.UnSubscribe("", listener);

    public static void Send<T>(this IEventBus bus, T e) => bus.Send("", e);

    public static Promise<T> WaitEvent<T>(this IEventBus bus, SceneObject listener) => bus.WaitEvent<T>("", listener);
}
