namespace Quarn.Core.BinarySearch;

/// <summary>A stretch of a line and what belongs to it.</summary>
public sealed record BinarySearchEntry<T>(RangeFloat Range, T UserData);

/// <summary>What the last search cost.</summary>
public sealed class BinarySearchStatistics
{
    public int entriesIterations { get; private set; }

    public int nodesIterations { get; private set; }

    public void ReportNodeIteration() => nodesIterations++;

    public void ReportEntryIteration() => entriesIterations++;

    public void Clear() => entriesIterations = nodesIterations = 0;
}

/// <summary>Finds the stretches that meet a given one, among very many. What was added is found after the next Build.</summary>
public sealed class BinarySearchFloat<T>(int depth)
{
    private readonly List<BinarySearchEntry<T>> _entries = [];
    private readonly BinarySearchNode<T> _root = new(depth);
    private RangeFloat _range;

    public BinarySearchStatistics Statistics { get; } = new();

    public BinarySearchEntry<T> AddEntry(RangeFloat range, T userData)
    {
        _range = _entries.Count == 0 ? range : new RangeFloat(Math.Min(_range.min, range.min), Math.Max(_range.max, range.max));
        var entry = new BinarySearchEntry<T>(range, userData);
        _entries.Add(entry);
        return entry;
    }

    public void Build()
    {
        _root.Clear();
        _root.SetRange(_range);
        _entries.ForEach(_root.AddEntry);
    }

    public void GetEntries(RangeFloat query, List<BinarySearchEntry<T>> result)
    {
        result.Clear();
        Statistics.Clear();
        _root.GetEntries(Statistics, query, result);
    }

    public void Clear()
    {
        _range = default;
        _root.Clear();
        _entries.Clear();
    }
}

/// <summary>A part of the line. It keeps what lies across the middle, and its halves keep the rest.</summary>
public sealed class BinarySearchNode<T>
{
    private readonly List<BinarySearchEntry<T>> _entries = [];

    public BinarySearchNode(int depth)
    {
        if (depth >= 1)
            (Left, Right) = (new(depth - 1), new(depth - 1));
    }

    public RangeFloat Range { get; private set; }

    public BinarySearchNode<T>? Left { get; }

    public BinarySearchNode<T>? Right { get; }

    public IReadOnlyList<BinarySearchEntry<T>> Entries => _entries;

    public void SetRange(RangeFloat range)
    {
        Range = range;
        float middle = (range.min + range.max) * 0.5f;
        Left?.SetRange(new RangeFloat(range.min, middle));
        Right?.SetRange(new RangeFloat(middle, range.max));
    }

    public void AddEntry(BinarySearchEntry<T> entry)
    {
        if (!Place(Left, entry) && !Place(Right, entry))
            _entries.Add(entry);
    }

    public void GetEntries(BinarySearchStatistics statistics, RangeFloat query, List<BinarySearchEntry<T>> result)
    {
        statistics.ReportNodeIteration();
        if (!CheckRange(query, Range))
            return;
        foreach (var entry in _entries)
        {
            if (!CheckRange(entry.Range, query))
                continue;
            statistics.ReportEntryIteration();
            result.Add(entry);
        }
        Left?.GetEntries(statistics, query, result);
        Right?.GetEntries(statistics, query, result);
    }

    public void Clear()
    {
        Range = default;
        _entries.Clear();
        Left?.Clear();
        Right?.Clear();
    }

    private static bool Place(BinarySearchNode<T>? node, BinarySearchEntry<T> entry)
    {
        if (node == null || !node.Range.IsInRange(entry.Range.min) || !node.Range.IsInRange(entry.Range.max))
            return false;
        node.AddEntry(entry);
        return true;
    }

    // Ends that touch meet.
    private static bool CheckRange(RangeFloat a, RangeFloat b) => a.max >= b.min && b.max >= a.min;
}
