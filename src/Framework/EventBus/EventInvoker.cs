using Quarn.Core.Asyncs;

namespace Quarn.Patterns.EventBus;

/// <summary>One channel: who listens and who waits.</summary>
internal sealed class EventInvoker<T>
{
    private readonly List<(SceneObject Listener, Promise<T> Promise)> _waits = [];

    public event BusEvent<T>? invoke;

    public void Invoke(T e)
    {
        invoke?.Invoke(e);
        if (_waits.Count == 0)
            return;
        // Whoever goes on may wait again, or send on this very channel.
        var waits = _waits.ToArray();
        _waits.Clear();
        foreach (var (listener, promise) in waits)
            if (listener != null)
                promise.SetResult(e);
    }

    public Promise<T> WaitEvent(SceneObject listener)
    {
        ArgumentNullException.ThrowIfNull(listener);
        var promise = new Promise<T>();
        _waits.Add((listener, promise));
        return promise;
    }
}
