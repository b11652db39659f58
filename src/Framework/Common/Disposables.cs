namespace Quarn.Core;

/// <summary>Handles that are disposed together, in the order they were added.</summary>
public class Disposables : IDisposables, IDisposable
{
    private readonly List<IDisposable> _disposables = [];

    public Disposables() { }

    public Disposables(IEnumerable<IDisposable> disposables)
    {
        foreach (var item in disposables)
            Add(item);
    }

    /// <summary>Takes the item, if it is a handle, and gives it back.</summary>
    public virtual T Add<T>(T item)
    {
        if (item is IDisposable disposable && !_disposables.Contains(disposable))
            _disposables.Add(disposable);
        return item;
    }

    public virtual void Dispose()
    {
        foreach (var item in _disposables)
            item.Dispose();
        _disposables.Clear();
    }
}
