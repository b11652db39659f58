namespace Utils.Core;

/// <summary>Locked while anybody owns a lock. Anything can be an owner.</summary>
public class Locks : LocksBase
{
    private readonly HashSet<object> _locks = [];

    public bool isLocked => _locks.Count > 0;

    public void Add(object owner)
    {
        // Listeners still see the state before.
        if (!isLocked)
            Lock();
        _locks.Add(owner);
    }

    /// <summary>Tells the listeners whenever nobody owns a lock afterwards.</summary>
    public void Remove(object owner)
    {
        _locks.Remove(owner);
        if (!isLocked)
            UnLock();
    }

    public void Allow(object owner, bool value) => Deny(owner, !value);

    public void Deny(object owner, bool value)
    {
        if (value)
            Add(owner);
        else
            Remove(owner);
    }

    /// <summary>Tells nobody.</summary>
    public void Clear() => _locks.Clear();
}
