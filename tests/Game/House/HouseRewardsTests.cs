using Zuraverov.Config.UserObjects;

namespace Tests.House;

public class HouseRewardsTests
{
    private UserFolder _folder;
    private DataFolder _files;

    [SetUp]
    public void Start()
    {
        _folder = new UserFolder();
        _files = new DataFolder()
            .With("Lamp.asset.yaml", "ZuraVerovItem:")
            .With("Support.asset.yaml", "ZuraVerovItem:")
            .With("Shelf.asset.yaml", "ZuraVerovItem: { dependencies: [Support] }")
            .With("Rug.asset.yaml", "ZuraVerovItem:")
            .With("Light.asset.yaml", "ZuraVerovRewardGroup: { items: [Lamp] }")
            .With("Wall.asset.yaml", "ZuraVerovRewardGroup: { items: [Shelf] }")
            .With("Floor.asset.yaml", "ZuraVerovRewardGroup: { items: [Rug], showGroupInRewardMap: false }")
            .With("First.asset.yaml", "ZuraVerovReward: { groups: [Wall, Floor] }")
            .With("Second.asset.yaml", "ZuraVerovReward: { groups: [Light] }")
            .With("Order.asset.yaml", "ZuraVerovRewardOrder: { rewardOrder: [First, Second] }");
    }

    [TearDown]
    public void End()
    {
        _files.Dispose();
        _folder.Dispose();
    }

    [Test]
    public void AWonRewardWaitsOnTheMapAndIsStillThereAfterARestart()
    {
        var house = Load();
        var order = house.rewardOrders[0];

        house.Own(order.GetReward(house)!);
        house.ReceiveOwned();
        house = Load();

        Assert.That(house.model.owned, Is.EqualTo(new[] { "Support", "Shelf", "Rug" }), "what an item needs comes before it");
        Assert.That(house.GetUntakenRewardCount(), Is.EqualTo(1), "the rug has no place on the map");
        Assert.That(order.GetReward(house)!.AssetName, Is.EqualTo("Second"));
        house.Reward("Shelf");
        Assert.That(house.GetUntakenRewardCount(), Is.Zero);
    }

    [Test]
    public void RecordsOfTheFirstVersionKnowAfterwardsWhatWasDelivered()
    {
        var house = Load();
        house.model.modelVersion = 0;
        house.model.owned = ["Lamp", "Rug"];
        house.Save();

        house = Load();

        Assert.That(house.model.received, Is.EqualTo(new[] { "Lamp" }));
        Assert.That(house.model.showed, Is.EqualTo(new[] { "Lamp" }));
        Assert.That(house.model.allRewardsGot, Is.False);
    }

    private ZuraVerovItemsUserObject Load()
    {
        _files.Load("""
            objects:
              House:
                ZuraVerovItemsUserObject: { attributes: LoadOnAwake, allItems: [Lamp, Shelf, Rug], allGroups: [Light, Wall, Floor], rewardOrders: [Order] }
            """);
        return Scenes.Find<ZuraVerovItemsUserObject>()!;
    }
}
