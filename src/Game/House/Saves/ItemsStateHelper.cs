namespace Zuraverov.Common.Bindings;

/// <summary>Copies all states of a model from the scene and back.</summary>
public sealed class ItemsStateHelper(ItemsStateModel model, ItemsPositionsRange range)
{
    private readonly ItemsStateContext _stateContext = new(range);
    private readonly IItemsState[] _allStates = model.All;

    public void Init() => ForAll(state => state.Init(_stateContext));

    /// <summary>Only for these objects.</summary>
    public void Init(IReadOnlyCollection<Component?> items)
    {
        _stateContext.Clear();
        ForAll(state => state.Init(_stateContext, items));
    }

    public void Update() => ForAll(state => state.Update(_stateContext));

    public void ToScene() => ForAll(state => state.ToScene(_stateContext));

    public void FromScene() => ForAll(state => state.FromScene(_stateContext));

    private void ForAll(Action<IItemsState> action) => Array.ForEach(_allStates, action);
}
