namespace Quarn.Core.Collections;

/// <summary>Gives every item once, in random order, before any comes again.</summary>
public sealed class RandomQueue<T>
{
    private readonly List<T> _originList;
    private Queue<T> _queue = [];

    public RandomQueue(IEnumerable<T> items)
    {
        _originList = [.. items];
        Shuffle();
    }

    public void Shuffle()
    {
        _originList.Shuffle();
        _queue = new Queue<T>(_originList);
    }

    /// <summary>Nothing when there are no items.</summary>
    public T Dequeue()
    {
        if (_originList.Count == 0)
            return default!;
        if (_queue.Count == 0)
            Shuffle();
        return _queue.Dequeue();
    }
}
