using QuarnUser;

namespace Zuraverov.Kitchen.SubGames.BakeBread;

/// <summary>Remembers the loaf; the next one will look different.</summary>
public sealed class BakeBreadUserObject : LocalUserModel<BakeBreadModel>
{
    [FromScene] public BakeBreadScenario bakeBreadScenario;

    public bool isSubscribed { get; private set; }

    protected override void DidLoad()
    {
        base.DidLoad();
        bakeBreadScenario.materialIndex = model.materialIndex;
        bakeBreadScenario.SetBreadMaterial();
        if (isSubscribed)
            return;
        isSubscribed = true;
        bakeBreadScenario.onSave += Save;
    }

    protected override void WillSave()
    {
        base.WillSave();
        model.materialIndex = bakeBreadScenario.GetMaterialIndex();
    }
}
