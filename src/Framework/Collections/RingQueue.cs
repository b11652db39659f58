namespace Quarn.Core.Collections;

/// <summary>Gives its items in order, over and over.</summary>
public sealed class RingQueue<T>(IEnumerable<T> items)
{
    private readonly List<T> _originList = [.. items];

    public int Count => _originList.Count;

    /// <summary>The place of the next item.</summary>
    public int Index { get; set; }

    /// <summary>Nothing when there are no items.</summary>
    public T Dequeue()
    {
        if (Count == 0)
            return default!;
        var item = _originList[Index];
        Index = (Index + 1) % Count;
        return item;
    }
}
