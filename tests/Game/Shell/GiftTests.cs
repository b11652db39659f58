using GamesStartScene.Reward;
using MetaGame;
using Quarn.Controls;
using Zuraverov.Config.UserObjects;

namespace Tests.Shell;

public class GiftTests
{
    private static RewardUserSave Rewards => Assets.Get<RewardUserSave>("RewardUserSave")!;

    [TestCase(0, "", Description = "as soon as the village is seen")]
    [TestCase(2, "", Description = "the gift flies")]
    [TestCase(0, "Stickers/Left", Description = "a card opens")]
    [TestCase(0.4f, "Stickers/Continue", Description = "the gift goes home")]
    public void ACrashDuringTheCeremonyNeitherLosesNorDoublesTheSticker(float seconds, string lastTap)
    {
        using var play = Play.Scene("GamesStart");
        CompleteGame(play);
        if (lastTap != "")
            play.Tap("Stickers/Left");
        if (lastTap == "Stickers/Continue")
            play.Tap(lastTap);
        play.Wait(seconds);

        play.RestartAfterCrash("GamesStart");

        play.Until(() => Pointers.Enabled);
        Assert.That((Rewards.IsRewardOwned("Sea_01"), Rewards.RewardIndex), Is.EqualTo((true, 1)));
        Assert.That(Sight.Find("Gift/Number")!.Get<Text>()!.Value, Is.EqualTo("+1"));
        CompleteGame(play);
        Assert.That(Scenes.Find<ZuraVerovItemsUserObject>()!.model.received, Is.EqualTo(new[] { "Ball" }), "every other gift is for the doll house");
        Assert.That(Rewards.RewardIndex, Is.EqualTo(2));
    }

    [Test]
    public void WhoHasWonEverythingIsPraised()
    {
        using var play = Play.Scene("GamesStart");
        Scope.Of(Scenes.Find<MainMenuScenario>()!.Object).Get<RewardsRuntimeService>().SetOwnAll();

        CompleteGame(play);
        play.Tap("WellDone/Next");
        play.Tap("Comparing");

        play.Until(() => Scenes.Active == "ComparingNumbers");
    }

    [Test]
    public void ThingsForTheDollHouseComeInGiftsToo()
    {
        using var files = new DataFolder()
            .With("Lamp.asset.yaml", "ZuraVerovItem:")
            .With("Rug.asset.yaml", "ZuraVerovItem:")
            .With("Light.asset.yaml", "ZuraVerovRewardGroup: { items: [Lamp], preview: candle }")
            .With("Floor.asset.yaml", "ZuraVerovRewardGroup: { items: [Rug], preview: bed }")
            .With("Room.asset.yaml", "ZuraVerovReward: { groups: [Light, Floor] }")
            .With("HouseRewards.asset.yaml", "ZuraVerovRewardOrder: { rewardOrder: [Room] }");
        using var play = Play.Scene("GamesStart");
        Rewards.OwnReward("Sea_01");

        CompleteGame(play);
        play.Until(() => Sight.Free("DollHouse/Next") != null);

        Assert.That(Scenes.FindAll<MainMenuRewardPreview>().Where(it => it.Object.Parent!.Get<Control>()!.Visible).Select(it => it.Object.Name), Is.EqualTo(new[] { "Left", "Right" }));
        play.Tap("DollHouse/Next");
        Assert.That(Scenes.Find<ZuraVerovItemsUserObject>()!.model.received, Is.EqualTo(new[] { "Lamp", "Rug" }));
    }

    [Test]
    public void TheGiftBoxLeadsToTheDollHouseToo()
    {
        using var play = Play.Scene("GamesStart");
        Rewards.OwnReward("Sea_01");
        Assets.Get<StickerUserSave>("StickerUserSave")!.PasteSticker("Sea_01");
        CompleteGame(play);
        play.TakeGift(isPlayed: false);

        play.Tap("Village/Gift");
        play.Until(() => Sight.Find("DollHouse/News/Badge") != null);
        Assert.That(Sight.Find("DollHouse/News/Badge/Number")!.Get<Text>()!.Value, Is.EqualTo("+1"));

        // It hops up first.
        play.Wait(2);
        play.Tap("DollHouse");
        play.Until(() => Scenes.Active == "ZuraVerov" && Pointers.Enabled);
    }

    private static void CompleteGame(Play play)
    {
        Scenes.Find<ScenesSwitcher>()!.RunMainMenu(MainMenuArgs.CreateGameCompleteArgs("ComparingNumbers"));
        play.Wait(1);
        play.Until(() => Scenes.Active == "GamesStart" && Pointers.Enabled);
    }
}
