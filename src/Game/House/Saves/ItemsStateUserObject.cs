using QuarnUser;

namespace Zuraverov.Common.Bindings;

/// <summary>Remembers how the house was left. Init finds its things; loading puts them back.</summary>
public sealed class ItemsStateUserObject : LocalUserModel<ItemsStateModel>
{
    private ItemsStateHelper? _stateHelper;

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
