namespace Utils.Core;

public delegate void LocksHandler(LocksBase sender);

/// <summary>Several parties can each switch one thing off; it is on again when the last has let go.</summary>
public abstract class LocksBase
{
    private readonly List<ILocksListener> _listeners = [];

    public event LocksHandler? onLock;

    public event LocksHandler? onUnlock;

    public void AddListener(ILocksListener listener) => _listeners.Add(listener);

    public void AddListeners(ILocksListener[] listeners) => _listeners.AddRange(listeners);

    public void RemoveListener(ILocksListener listener) => _listeners.Remove(listener);

    public void Lock()
    {
        onLock?.Invoke(this);
        foreach (var listener in _listeners)
            listener.OnLock(this);
    }

    public void UnLock()
    {
        onUnlock?.Invoke(this);
        foreach (var listener in _listeners)
            listener.OnUnlock(this);
    }
}
