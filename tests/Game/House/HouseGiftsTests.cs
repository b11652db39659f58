using Utils.Motions.Core;
using Zuraverov.Config;
using Zuraverov.Config.UserObjects;

namespace Tests.House;

public class HouseGiftsTests
{
    private static ZuraVerovItemsUserObject Gifts => Scenes.Find<ZuraVerovItemsUserObject>()!;

    [Test]
    public void AGiftIsFetchedFromTheMapAndStandsInTheHouseEvenAfterACrash()
    {
        using var play = Play.Scene("ZuraVerov");
        play.Until(() => Sight.Free("GiftsButton") != null);
        Win(2);
        Assert.That(IsTouchable("Ball"), Is.False);

        play.Tap("GiftsButton");
        play.Wait(0.5f);
        play.Tap("Take");
        play.Until(() => IsTouchable("Ball"));
        play.RestartAfterCrash("ZuraVerov");

        play.Until(() => Sight.Free("GiftsButton") != null);
        Assert.That((IsTouchable("Ball"), IsTouchable("Cup1"), IsTouchable("Ship")), Is.EqualTo((true, false, false)));
        Assert.That(Gifts.GetUntakenRewardCount(), Is.EqualTo(1), "the cups wait on the map");
    }

    [Test]
    public void AllGiftsHaveTheirPlaceInTheHouse()
    {
        // A thing that the house doesn't have is logged as an error, which fails the test.
        using var play = Play.Scene("ZuraVerov");
        play.Until(() => Sight.Free("GiftsButton") != null);

        Assert.That(Scenes.FindAll<ZuraVerovItemBinder>().Select(binder => binder.dataModel), Is.EquivalentTo(Gifts.allItems));
        Assert.That(Gifts.allGroups, Has.Length.AtLeast(60));
    }

    [Test]
    public void ThePlanLeadsToARoomAndAToyThereToItsGame()
    {
        using var play = Play.Scene("ZuraVerov");
        play.Until(() => Sight.Free("MapButton") != null);
        Gifts.SetOwnAll();
        play.Restart("ZuraVerov");

        play.Tap("MapButton");
        play.Wait(0.5f);
        play.Tap("Rooms/Kitchen");
        play.Wait(3);
        play.Tap("Melon");

        play.Until(() => Scenes.Active == "Jam");
    }

    private static void Win(int count)
    {
        for (int i = 0; i < count; i++)
        {
            Gifts.Own(Gifts.rewardOrders[0].GetReward(Gifts)!);
            Gifts.ReceiveOwned();
        }
    }

    private static bool IsTouchable(string name) => Sight.Find(name)!.Get<MotionEntry>()!.isMotionAllowed;
}
