using GamesStartScene;
using MetaGame;
using Quarn.Analytics.Service;
using Velko.LoadSystem;

namespace Tests.Shell;

public class VillageTests
{
    [TestCase("Butterfly/Art", "Trick", "Run", TestName = "An animal is tapped where it has gone")]
    [TestCase("Bear/Art/Friend/Figure/Head", "Base", "Cheer", TestName = "A friend cheers")]
    public void WhoeverLivesInTheVillagePlaysItsTrick(string tapped, string layer, string trick)
    {
        using var play = Play.Scene("GamesStart");
        play.Wait(4);

        play.Tap(tapped);
        play.Wait(0.1f);

        var villager = Scenes.FindAll<Villager>().Single(it => it.Object.Name == tapped.Split('/')[0]).Object;
        Assert.That(villager.FindAll<Animator>().Any(it => it.Layer(layer) >= 0 && it.State(it.Layer(layer)).Name == trick), Is.True);
    }

    [Test]
    public void AHouseThatStillHopsUpCanBeTapped()
    {
        using var play = Play.Scene("GamesStart");
        var house = Sight.Find("DollHouse")!.Get<Animator>()!;
        play.Until(() => house.State(0).Name == "Arrive");

        Assert.That(Sight.Free("DollHouse"), Is.Not.Null);
    }

    [Test]
    public void ATapCountsWhileTheLogoStillFades()
    {
        using var play = Play.Scene("SplashSound");
        play.Until(() => Scenes.Active == "GamesStart");
        play.Restart("SplashSound");
        play.Until(() => Scenes.Active == "GamesStart");
        play.Wait(0.1f);

        Fingers.Down(0, Sight.Center(Sight.Find("Comparing")!)!.Value);
        play.Wait(0.1f);
        Fingers.Up(0);

        play.Until(() => Scenes.Active == "ComparingNumbers");
    }

    [TestCase("Teeth", "StickerHouse")]
    [TestCase("Teeth", "Comparing")]
    public void OfTwoHousesTappedAtOnceOnlyOneOpens(string opened, string other)
    {
        using var play = Play.Scene("GamesStart");
        play.Wait(3);
        Robot.Press(opened, finger: 0);
        Robot.Press(other, finger: 1);

        Fingers.Up(0);
        Fingers.Up(1);
        play.Until(() => Scenes.Active != "GamesStart");
        play.Wait(3);

        Assert.That(Scenes.Active, Is.EqualTo(opened));
    }

    [Test]
    public void OfTwoWaysTheLaterOneIsTakenForGood()
    {
        using var play = Play.Scene("RewardSubmenu");
        play.Wait(3);
        int loads = 0;
        var switcher = Scenes.Find<ScenesSwitcher>()!;
        switcher.startLoadScene += () => loads++;
        // Tapped with two fingers, the house opens a little later.
        Robot.Press("DollHouse", finger: 0);
        Robot.Press("Back/Button", finger: 1);
        Fingers.Up(0);
        Fingers.Up(1);
        Open("ZuraVerov");
        switcher.RunStickerBook("StickerBookSea", "");
        switcher.RunMainMenu(MainMenuArgs.EmptyArgs);
        play.Wait(0.2f);
        Open("GamesStart");

        // The covers take turns: by now each has been used again.
        for (int i = 0; i < 2; i++)
        {
            play.Tap("StickerHouse");
            Open("RewardSubmenu");
            play.Tap("Back/Button");
            Open("GamesStart");
        }

        Assert.That(loads, Is.EqualTo(6));

        void Open(string scene) => play.Until(() => Scenes.Active == scene && Pointers.Enabled);
    }

    /// <summary>Menus and learning games open by the switcher, mini games by the loader.</summary>
    [Test]
    public void OfAGameAndAMiniGameTheLaterOneOpensAlone([Values] bool miniGameIsLater, [Values(0.1f, 0.7f)] float after)
    {
        using var play = Play.Scene("GamesStart");
        play.Wait(3);
        Action[] starts =
        [
            () => Tree.Roots(Tree.Survivors).Select(root => root.Find<LoadController>()).First(it => it != null)!.LoadScene("Teeth"),
            () => Tree.Roots(Tree.Survivors).Select(root => root.Find<GameRunnerService>()).First(it => it != null)!.RunGame("ComparingNumbers"),
        ];

        starts[miniGameIsLater ? 1 : 0]();
        play.Wait(after);
        starts[miniGameIsLater ? 0 : 1]();
        play.Wait(5);

        Assert.That((Scenes.Active, Pointers.Enabled), Is.EqualTo((miniGameIsLater ? "Teeth" : "ComparingNumbers", true)));
        string[] events = [.. File.ReadLines(EventLog.FileName).Where(line => line.Contains("ComparingNumbers")).Select(line => line.Split("  ")[1])];
        Assert.That(events, Is.EqualTo(miniGameIsLater ? new[] { "MiniGameStart", "MiniGameLeave" } : ["MiniGameStart"]));
    }
}
