namespace Zuraverov.Common.Bindings;

/// <summary>What is saved of one object.</summary>
public abstract class ItemDataModel
{
    public string id = "";
}

public interface IModelToItem<T> where T : Component
{
    void ToItem(ItemState<T> itemState, ItemsStateContext context);
}

public interface IModelFromItem<T> where T : Component
{
    void FromItem(ItemState<T> itemState, ItemsStateContext context);
}

public interface IModelInit<T> where T : Component
{
    void Init(ItemState<T> itemState);
}

public interface IItemsState
{
    void Init(ItemsStateContext context);

    void Init(ItemsStateContext context, IEnumerable<Component?> items);

    /// <summary>Objects that came into the scene since then are known from now on.</summary>
    void Update(ItemsStateContext context);

    void ToScene(ItemsStateContext context);

    void FromScene(ItemsStateContext context);
}

/// <summary>All objects of one kind: finds them, and copies their states from the scene and back.</summary>
public abstract class ItemsState<TModel, TItem> : IItemsState
    where TModel : ItemDataModel, IModelToItem<TItem>, IModelFromItem<TItem>, new()
    where TItem : Component
{
    private ItemState<TItem>[]? _items;

    public TModel[] models = [];

    public void Init(ItemsStateContext context) => Init(context, Scenes.FindAll<TItem>());

    public void Init(ItemsStateContext context, IEnumerable<Component?> items)
    {
        var found = new Dictionary<string, ItemState<TItem>>();
        foreach (var it in items)
        {
            if (it == null || it is not TItem item || item.Object.FindUp<StateSaveException>() != null)
                continue;
            string id = StateIdentifier.GetId(item);
            if (!found.TryAdd(id, new ItemState<TItem>(id, item)))
                ReportDuplicate(id, item);
        }
        _items = [.. found.Values];
        context.SetCache(_items);
    }

    public void Update(ItemsStateContext context)
    {
        // Those known before stay, also while a small game has switched them off.
        var known = (_items ?? []).Select(state => state.item).Where(item => item != null).ToList();
        var all = Scenes.FindAll<TItem>();
        if (all.Exists(item => context.GetItemId(item) == null && item.Object.FindUp<StateSaveException>() == null))
            Init(context, known.Union(all));
    }

    internal void Take(ItemsState<TModel, TItem> other, Predicate<TModel>? mayChange = null)
    {
        for (int i = 0; i < models.Length; i++)
            if (Array.Find(other.models, model => model.id == models[i].id) is { } better && mayChange?.Invoke(models[i]) != false)
                models[i] = better;
    }

    public void ToScene(ItemsStateContext context)
    {
        var items = (_items ?? []).ToDictionary(state => state.id);
        foreach (var model in models)
            if (items.TryGetValue(model.id, out var state))
                Try(model.id, () => model.ToItem(state, context));
    }

    public void FromScene(ItemsStateContext context)
    {
        if (_items == null)
            return;
        var captured = new List<TModel>(_items.Length);
        foreach (var state in _items)
        {
            if (state.item == null)
                continue;
            var model = new TModel { id = state.id };
            Try(state.id, () =>
            {
                (model as IModelInit<TItem>)?.Init(state);
                model.FromItem(state, context);
            });
            captured.Add(model);
        }
        models = [.. captured];
    }

    // One broken thing leaves the others whole.
    private static void Try(string id, Action copy)
    {
        try
        {
            copy();
        }
        catch (Exception error)
        {
            Log.Error(id + ": save exception");
            Log.Error(error);
        }
    }

    private static void ReportDuplicate(string id, Component item) => Log.Error($"Load duplicate id {id} of type {typeof(TItem).Name}", item);
}
