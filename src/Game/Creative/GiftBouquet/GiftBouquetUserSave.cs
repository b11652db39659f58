using Quarn.Storage.UserModel;
using QuarnUser;

namespace CreativeGames.Games.GiftBouquet;

/// <summary>The nine vases as the child has filled them.</summary>
public sealed class GiftBouquetUserModel : UserModel
{
    public List<BouquetSettings> bouquets = [];
    public int selectedIndex;
    public float menuScrollPosition;

    public GiftBouquetUserModel() => Complete();

    /// <summary>A damaged save may hold fewer.</summary>
    internal void Complete()
    {
        for (int id = bouquets.Count; id < 9; id++)
            bouquets.Add(new BouquetSettings { id = id, vaseId = id });
    }
}

/// <summary>One vase. -1 is nothing yet.</summary>
public sealed class BouquetSettings
{
    public int id;
    public int vaseId;
    public int vaseColorId = -1;
    public int vasePatternColorId = -1;
    public int bouquetId = -1;
    public int leafId = -1;
    public int decorId = -1;
    public int characterId = -1;

    public int this[BouquetMenuPage page]
    {
        get => Field(page);
        set => Field(page) = value;
    }

    private ref int Field(BouquetMenuPage page)
    {
        switch (page)
        {
            case BouquetMenuPage.VaseColor: return ref vaseColorId;
            case BouquetMenuPage.PatternColor: return ref vasePatternColorId;
            case BouquetMenuPage.Bouquet: return ref bouquetId;
            case BouquetMenuPage.Leafs: return ref leafId;
            case BouquetMenuPage.Decor: return ref decorId;
            default: return ref characterId;
        }
    }
}

public sealed class GiftBouquetUserSave : QuarnUserModel<GiftBouquetUserModel>
{
    protected override void AfterLoad() => userData.Complete();
}
