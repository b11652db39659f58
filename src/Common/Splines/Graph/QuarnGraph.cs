namespace QuarnGeometry.Core.Graph;

/// <summary>Ways between places. Places that the comparer calls equal are one.</summary>
public sealed class QuarnGraph<TNode, TSegment>
{
    private readonly IEqualityComparer<TNode> _nodesComparer;

    /// <param name="priorityNodes">Others that equal one of these take its place.</param>
    /// <param name="skipSelfConnections">Without ways that lead back to their start, and with one at most between two places.</param>
    public QuarnGraph(IEnumerable<TNode>? priorityNodes, IEnumerable<QuarnGraphSegmentData<TNode, TSegment>> data, IEqualityComparer<TNode> nodesComparer, bool skipSelfConnections)
    {
        _nodesComparer = nodesComparer;
        foreach (var node in priorityNodes ?? [])
            _ = FindNode(node) ?? AddNode(node);
        foreach (var (from, to, weight, segment) in data)
        {
            var node0 = FindNode(from) ?? AddNode(from);
            var node1 = FindNode(to) ?? AddNode(to);
            if (!skipSelfConnections || (node0 != node1 && FindSegment(node0, node1) == null))
                AddSegment(node0, node1, segment, weight);
        }
    }

    public List<QuarnGraphNode<TNode, TSegment>> nodes { get; } = [];

    public List<QuarnGraphSegment<TNode, TSegment>> segments { get; } = [];

    public QuarnGraphNode<TNode, TSegment>? FindNode(TNode node) => nodes.Find(it => _nodesComparer.Equals(node, it.data));

    /// <summary>In either direction.</summary>
    public QuarnGraphSegment<TNode, TSegment>? FindSegment(QuarnGraphNode<TNode, TSegment> node0, QuarnGraphNode<TNode, TSegment> node1) =>
        segments.Find(it => (it.node0 == node0 && it.node1 == node1) || (it.node0 == node1 && it.node1 == node0));

    public QuarnGraphSegment<TNode, TSegment> AddSegment(QuarnGraphNode<TNode, TSegment> node0, QuarnGraphNode<TNode, TSegment> node1, TSegment segment, float weight)
    {
        var result = new QuarnGraphSegment<TNode, TSegment>(node0, node1, segment, weight);
        node0.connections.Add(new QuarnGraphConnection<TNode, TSegment>(node1, segment, weight));
        node1.connections.Add(new QuarnGraphConnection<TNode, TSegment>(node0, segment, weight));
        segments.Add(result);
        return result;
    }

    public QuarnGraphNode<TNode, TSegment> AddNode(TNode node)
    {
        var result = new QuarnGraphNode<TNode, TSegment>(node);
        nodes.Add(result);
        return result;
    }
}

public sealed class QuarnGraphNode<TNode, TSegment>(TNode data)
{
    public readonly TNode data = data;

    /// <summary>The ways that leave here.</summary>
    public readonly List<QuarnGraphConnection<TNode, TSegment>> connections = [];
}

public sealed record QuarnGraphSegment<TNode, TSegment>(QuarnGraphNode<TNode, TSegment> node0, QuarnGraphNode<TNode, TSegment> node1, TSegment data, float weight);

/// <summary>A way as seen from one of its ends.</summary>
public readonly record struct QuarnGraphConnection<TNode, TSegment>(QuarnGraphNode<TNode, TSegment> node, TSegment data, float weight);

/// <summary>What a graph is built from.</summary>
public readonly record struct QuarnGraphSegmentData<TNode, TSegment>(TNode node0, TNode node1, float weight, TSegment segment);
