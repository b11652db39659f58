namespace Zuraverov.Common.Bindings;

/// <summary>An object of the scene under the name by which saves know it.</summary>
public sealed record ItemState<T>(string id, T item) where T : Component;

/// <summary>All known objects of one kind.</summary>
public sealed class ItemsStateCache<T> where T : Component
{
    private readonly Dictionary<string, ItemState<T>> _items = [];
    private readonly Dictionary<T, ItemState<T>> _ids = [];

    public ItemsStateCache(IEnumerable<ItemState<T>> items)
    {
        foreach (var state in items)
            Add(state);
    }

    public T? GetItem(string? id) => id != null && _items.TryGetValue(id, out var state) ? state.item : null;

    public string? GetId(T? item) => item is not null && _ids.TryGetValue(item, out var state) ? state.id : null;

    public void AddItem(string id, T item) => Add(new ItemState<T>(id, item));

    private void Add(ItemState<T> state) => _items[state.id] = _ids[state.item] = state;
}

/// <summary>What the states of one record share: a place knows by it which thing a name means.</summary>
public sealed class ItemsStateContext(ItemsPositionsRange range)
{
    private readonly Dictionary<Type, object> _items = [];

    public ItemsPositionsRange itemsPositionsRange { get; } = range;

    public void AddItem<T>(string id, T item) where T : Component
    {
        if (GetCache<T>() is { } cache)
            cache.AddItem(id, item);
        else
            SetCache([new ItemState<T>(id, item)]);
    }

    public ItemsStateCache<T>? GetCache<T>() where T : Component => _items.GetValueOrDefault(typeof(T)) as ItemsStateCache<T>;

    public T? GetItem<T>(string? id) where T : Component => GetCache<T>()?.GetItem(id);

    public string? GetItemId<T>(T? item) where T : Component => GetCache<T>()?.GetId(item);

    public void SetCache<T>(ItemState<T>[] items) where T : Component => _items[typeof(T)] = new ItemsStateCache<T>(items);

    public void Clear() => _items.Clear();
}
