namespace QuarnGeometry.Core.Frustum.Bsp;

/// <param name="depth">How often the box is halved.</param>
public record DynamicBspTreeConfig(Bounds bounds, int depth);

/// <summary>Finds quickly what a camera may see of many things.</summary>
public class DynamicBspTree<T> where T : notnull
{
    public static DynamicBspTreeConfig defaultConfig { get; } = new(new Bounds(Vector3.Zero, new Vector3(1024)), 8);

    private readonly Dictionary<T, BspItemNode<T>> _itemsMap = [];
    private readonly List<BspAabbNode<T>> _visibleNodes = [];
    private BspAabbNode<T> _root = null!;

    public IFrustumCheck<T>? frustumCheck = new FrustumCheckAabb<T>();
    public IAabbCheck<T> aabbCheck = new AabbCheck<T>();

    public DynamicBspTree() : this(defaultConfig) { }

    public DynamicBspTree(DynamicBspTreeConfig config) => SetConfig(config);

    public void SetConfig(DynamicBspTreeConfig config)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(config.depth);
        _root = CreateNode(config.bounds, config.depth);
        foreach (var node in _itemsMap.Values)
            InsertNode(node);
    }

    public void InsertOrUpdate(T item)
    {
        if (_itemsMap.TryGetValue(item, out var node))
            UpdateNode(node);
        else
            InsertNode(_itemsMap[item] = new BspItemNode<T>(item));
    }

    public void InsertOrUpdateRange(IEnumerable<T> items)
    {
        foreach (var item in items)
            InsertOrUpdate(item);
    }

    /// <exception cref="KeyNotFoundException">It was never inserted.</exception>
    public void Remove(T item)
    {
        _itemsMap[item].Remove();
        _itemsMap.Remove(item);
    }

    public bool Contains(T item) => _itemsMap.ContainsKey(item);

    /// <summary>After things have moved.</summary>
    public void UpdateItems()
    {
        foreach (var node in _itemsMap.Values)
            UpdateNode(node);
    }

    public void Clear()
    {
        foreach (var node in _itemsMap.Values)
            node.Remove();
        _itemsMap.Clear();
    }

    public void GetAll(List<T> result)
    {
        result.Clear();
        GetAllNodes(_visibleNodes);
        foreach (var node in _visibleNodes)
            node.AddItemsToList(result);
    }

    public void Search(FrustumWorldPlanes frustum, List<T> result)
    {
        result.Clear();
        SearchNodes(frustum, _visibleNodes);
        foreach (var node in _visibleNodes)
            node.Search(frustumCheck, frustum, result);
    }

    public void GetAllNodes(List<BspAabbNode<T>> result)
    {
        result.Clear();
        _root.SearchNodes(null, result);
    }

    public void SearchNodes(FrustumWorldPlanes frustum, List<BspAabbNode<T>> result)
    {
        result.Clear();
        _root.SearchNodes(frustum, result);
    }

    private static BspAabbNode<T> CreateNode(Bounds bounds, int depth)
    {
        if (depth == 0)
            return new BspAabbNode<T>(bounds, null, null);
        bounds.LongAxisSplit(out var bounds0, out var bounds1);
        return new BspAabbNode<T>(bounds, CreateNode(bounds0, depth - 1), CreateNode(bounds1, depth - 1));
    }

    // What still fits stays, though a smaller box may hold it by now.
    private void UpdateNode(BspItemNode<T> node)
    {
        if (node.parent == null || !node.parent.Contains(aabbCheck, node.item))
            InsertNode(node);
    }

    private void InsertNode(BspItemNode<T> node)
    {
        node.Remove();
        _root.SearchNode(aabbCheck, node.item).Add(node);
    }
}
