namespace Quarn.Core;

/// <summary>Locked while anyone holds a handle.</summary>
public class DisposeLocks : IDisposeLocks
{
    private readonly HashSet<DisposeInstance> _queries = [];

    public event Action? lockChanged;

    public bool isLocked { get; private set; }

    public virtual IDisposable Lock()
    {
        var query = new DisposeInstance();
        query.disposed += Release;
        _queries.Add(query);
        Refresh();
        return query;
    }

    public void Clear()
    {
        _queries.Clear();
        Refresh();
    }

    private void Release(DisposeInstance query)
    {
        _queries.Remove(query);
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
