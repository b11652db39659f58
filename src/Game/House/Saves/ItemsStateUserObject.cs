using QuarnUser;

namespace Zuraverov.Common.Bindings;

/// <summary>Remembers how the house was left. Init finds its things; loading puts them back.</summary>
public sealed class ItemsStateUserObject : LocalUserModel<ItemsStateModel>
{
    private ItemsStateHelper? _stateHelper;

    /// <summary>What the scene shows was copied into the model. Whoever knows better where a thing belongs says so now.</summary>
    public event Action<ItemsStateModel>? onCaptured;

    public void Init()
    {
        _stateHelper = new ItemsStateHelper(model, new ItemsPositionsRange());
        _stateHelper.Init();
    }

    public void ToScene() => _stateHelper?.ToScene();

    public void FromScene()
    {
        // A gift may have come meanwhile.
        _stateHelper?.Update();
        _stateHelper?.FromScene();
        onCaptured?.Invoke(model);
    }

    public override void Clear()
    {
        base.Clear();
        if (_stateHelper != null)
            Init();
    }

    protected override void DidLoad()
    {
        base.DidLoad();
        ToScene();
    }

    protected override void WillSave()
    {
        base.WillSave();
        FromScene();
    }
}
