namespace Quarn.Core.Asyncs;

/// <summary>Waits for events that go by a name or by an object.</summary>
public sealed class EventAwaiters
{
    private readonly Dictionary<string, Queue<EventAwaiter>> _awaiters = [];

    public EventAwaiter Enqueue(string eventId)
    {
        var awaiter = new EventAwaiter();
        _awaiters.GetOrAdd(eventId).Enqueue(awaiter);
        return awaiter;
    }

    public EventAwaiter Enqueue(EngineObject it) => Enqueue($"{it.Serial}");

    /// <summary>Releases everybody who waits now; whoever comes meanwhile waits for the next time.</summary>
    public void Invoke(string eventId)
    {
        if (!_awaiters.TryGetValue(eventId, out var queue))
            return;
        while (queue.TryDequeue(out var awaiter))
            awaiter.Invoke();
    }

    public void Invoke(EngineObject it) => Invoke($"{it.Serial}");
}
