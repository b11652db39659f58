namespace Quarn.Core;

/// <summary>Locked while anyone holds a handle.</summary>
public class DisposeLocks : IDisposeLocks
{
    private readonly Locks _locks = new();

    public event Action? lockChanged
    {
        add => _locks.lockChanged += value;
        remove => _locks.lockChanged -= value;
    }

    public bool isLocked => _locks.isLocked;

    public virtual IDisposable Lock()
    {
        var query = new DisposeInstance();
        query.disposed += _locks.UnLock;
        _locks.Lock(query);
        return query;
    }

    public void Clear() => _locks.Clear();
}
