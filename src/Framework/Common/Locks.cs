namespace Quarn.Core;

/// <summary>Locked while any key holds it. A key counts once.</summary>
public class Locks : ILocks
{
    private readonly HashSet<object> _queries = [];

    public event Action? lockChanged;

    public bool isLocked { get; private set; }

    public virtual void Lock(object key)
    {
        _queries.Add(key);
        Refresh();
    }

    public virtual void UnLock(object key)
    {
        _queries.Remove(key);
        Refresh();
    }

    public void Clear()
    {
        _queries.Clear();
        Refresh();
    }

    private void Refresh()
    {
        if (isLocked == _queries.Count > 0)
            return;
        isLocked = !isLocked;
        lockChanged?.Invoke();
    }
}
