namespace QuarnGeometry.Core.Frustum.Bsp;

/// <summary>A box of the tree, with what fits into neither of its halves.</summary>
public class BspAabbNode<T>(Bounds bounds, BspAabbNode<T>? childs0, BspAabbNode<T>? childs1)
{
    private readonly List<BspItemNode<T>> _items = [];

    public Bounds bounds { get; } = bounds;

    public bool Contains(IAabbCheck<T> aabbCheck, T item) => aabbCheck.Contains(bounds, item);

    /// <summary>The smallest box that holds it. This one isn't asked.</summary>
    public BspAabbNode<T> SearchNode(IAabbCheck<T> aabbCheck, T item)
    {
        if (childs0 != null && childs0.Contains(aabbCheck, item))
            return childs0.SearchNode(aabbCheck, item);
        return childs1 != null && childs1.Contains(aabbCheck, item) ? childs1.SearchNode(aabbCheck, item) : this;
    }

    /// <param name="frustum">None: all nodes.</param>
    public void SearchNodes(FrustumWorldPlanes? frustum, List<BspAabbNode<T>> result)
    {
        if (frustum != null && !frustum.IsVisible(bounds))
            return;
        result.Add(this);
        childs0?.SearchNodes(frustum, result);
        childs1?.SearchNodes(frustum, result);
    }

    public void Search(IFrustumCheck<T>? frustumCheck, FrustumWorldPlanes frustum, List<T> result)
    {
        foreach (var node in _items)
            if (frustumCheck == null || frustumCheck.IsVisible(frustum, node.item))
                result.Add(node.item);
    }

    public void Add(BspItemNode<T> itemNode)
    {
        itemNode.parent = this;
        _items.Add(itemNode);
    }

    public void Remove(BspItemNode<T> itemNode) => _items.Remove(itemNode);

    public void AddItemsToList(List<T> result)
    {
        foreach (var node in _items)
            result.Add(node.item);
    }
}

public class BspItemNode<T>(T item)
{
    public readonly T item = item;
    public BspAabbNode<T>? parent;

    public void Remove()
    {
        parent?.Remove(this);
        parent = null;
    }
}
