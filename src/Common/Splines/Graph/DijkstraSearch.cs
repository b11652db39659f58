namespace QuarnGeometry.Core.Graph.Dijkstra;

/// <summary>What a search knows about a place.</summary>
public sealed class DijkstraNode<TNode, TSegment>(QuarnGraphNode<TNode, TSegment> node)
{
    public readonly QuarnGraphNode<TNode, TSegment> node = node;
    internal readonly List<(DijkstraNode<TNode, TSegment> Node, float Weight)> connections = [];

    /// <summary>Of the shortest way from the start; the largest number while none is known.</summary>
    public float totalWeight = float.MaxValue;

    /// <summary>The place before it on that way.</summary>
    public DijkstraNode<TNode, TSegment>? parent;
    internal bool visited;
    internal bool added;

    internal void Clear() => (totalWeight, parent, visited, added) = (float.MaxValue, null, false, false);
}

/// <summary>Finds the shortest way through a graph that changes no more: SetStart, SetEnd, Search, BuildResult. It may be asked in every step.</summary>
public sealed class DijkstraSearch<TNode, TSegment>
{
    private readonly Dictionary<QuarnGraphNode<TNode, TSegment>, DijkstraNode<TNode, TSegment>> _nodes;
    private readonly List<DijkstraNode<TNode, TSegment>> _workList;
    private DijkstraNode<TNode, TSegment>? _start, _end;

    public DijkstraSearch(QuarnGraph<TNode, TSegment> graph)
    {
        _workList = new List<DijkstraNode<TNode, TSegment>>(graph.nodes.Count);
        _nodes = graph.nodes.ToDictionary(node => node, node => new DijkstraNode<TNode, TSegment>(node));
        foreach (var (node, label) in _nodes)
            label.connections.AddRange(node.connections.OrderBy(it => it.weight).Select(it => (_nodes[it.node], it.weight)));
    }

    public void SetStart(QuarnGraphNode<TNode, TSegment> start)
    {
        foreach (var node in _nodes.Values)
            node.Clear();
        _start = _nodes[start];
    }

    public void SetEnd(QuarnGraphNode<TNode, TSegment> end) => _end = _nodes[end];

    /// <summary>Without an end it measures the ways to all places.</summary>
    public void Search()
    {
        _workList.Clear();
        if (_start == null)
            return;
        Add(0, null, _start);
        while (_workList.Count > 0)
        {
            var current = TakeNearest();
            foreach (var (neighbour, weight) in current.connections)
                if (!neighbour.visited && neighbour.totalWeight > current.totalWeight + weight)
                    Add(current.totalWeight + weight, current, neighbour);
            current.visited = true;
            if (current == _end)
                return;
        }
    }

    /// <summary>The way from the start to the end. The end alone: there is none.</summary>
    public void BuildResult(List<DijkstraNode<TNode, TSegment>> result)
    {
        result.Clear();
        for (var node = _end; node != null; node = node.parent)
            result.Add(node);
        result.Reverse();
    }

    private void Add(float totalWeight, DijkstraNode<TNode, TSegment>? parent, DijkstraNode<TNode, TSegment> node)
    {
        (node.totalWeight, node.parent) = (totalWeight, parent);
        if (!node.added)
            _workList.Add(node);
        node.added = true;
    }

    private DijkstraNode<TNode, TSegment> TakeNearest()
    {
        int nearest = 0;
        for (int i = 1; i < _workList.Count; i++)
            if (_workList[i].totalWeight < _workList[nearest].totalWeight)
                nearest = i;
        var node = _workList[nearest];
        _workList[nearest] = _workList[^1];
        _workList.RemoveAt(_workList.Count - 1);
        return node;
    }
}
