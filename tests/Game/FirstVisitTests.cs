using CreativeGames.Games.StickerBook;
using MetaGame;
using MetaGame.Tutorials;
using Quarn.Audio;
using RodIroze.Games.CatchFish;
using RodIroze.Games.ComparingNumbers;
using RodIroze.Games.DrawSymbol;
using RodIroze.Games.Snake;
using Tests.Game.Learning;

namespace Tests;

/// <summary>What a child does first, with the scenes that it sees.</summary>
public class FirstVisitTests
{
    [TestCase("ru")]
    [TestCase("en")]
    public void FromTheLogoThroughAGameToAStickerThatStays(string language)
    {
        using var play = Play.Scene("SplashSound", language);
        SkipDemonstration(play);
        play.Until(() => Scenes.Active == "GamesStart");
        play.Tap("Comparing");

        for (int round = 0; round < 3; round++)
        {
            play.Until(() => Scenes.Find<ComparingNumbersScenario>()?.Args?.Index == round);
            string task = Scenes.Find<ComparingNumbersScenario>()!.Args.Task;
            play.Drag(task.Trim("0123456789".ToCharArray()), "Board/Place");
        }

        play.TakeGift();
        play.Tap("Village/Gift");
        play.Tap("Sea");
        play.Drag("NewSticker", "Sea_01");
        play.Restart("StickerBookSea");

        play.Until(() => Pointers.Enabled);
        Assert.That(Scenes.FindAll<StickerBookItem>().Where(item => item.IsActive).Select(item => item.Id), Is.EqualTo(new[] { "Sea_01" }));
    }

    [TestCase("ru", "Ж", 1)]
    [TestCase("en", "R", 3)]
    public void TheFirstStartLeadsByTheHandToAGameAndTheChildGoesOnFromThere(string language, string letter, int pieces)
    {
        using var play = Play.Scene("SplashSound", language);
        play.Until(() => Scenes.Active == "CatchFish" && Pointers.Enabled);
        Assert.That(Scenes.Find<CatchFishScenario>()!.Args.Task, Does.StartWith(language == "ru" ? "А " : "A "));

        play.Tap("Home");
        play.Tap("Home");
        play.Tap("Question/Yes");
        play.Until(() => Sight.Free("Games/Tracing") != null);
        play.Tap("Back");
        play.Tap(letter);
        play.Tap("Games/Tracing");
        for (int round = 0; round < 2; round++)
        {
            play.Until(() => Scenes.Find<OutlineLetterScenario>()?.Args?.Index == round);
            play.Tap("Blueberry");
            Pen.Write(play, pieces);
        }

        play.Tap("Stickers/Middle");
        play.Tap("Stickers/Continue");
        play.Until(() => Sight.Find("Gift/Number")!.Get<Text>()!.Value == "+1");
        play.Tap("Games/Worm");
        for (int round = 0; Scenes.Active != "SelectLetterGameSubmenu" || round == 0; round++)
            FeedWorm(play);
        play.Tap("DollHouse/Next");
        play.Until(() => Sight.Find("Gift/Number")!.Get<Text>()!.Value == "+2");

        play.Restart("SplashSound");
        play.Until(() => Scenes.Active == "GamesStart" && Sight.Free("Comparing") != null);
    }

    [Test]
    public void AtTheFirstStartATouchEndsTheDemonstrationAndTheChildPlays()
    {
        using var play = Play.Scene("SplashSound");
        play.Until(() => Scenes.Find<AutoTapTutorialHand>() != null);
        Robot.Press("Butterfly");
        Robot.Lift();
        play.Wait(3);
        Assert.That((Scenes.Active, Scenes.Find<AutoTapTutorialHand>()), Is.EqualTo(("GamesStart", default(AutoTapTutorialHand))));

        play.Tap("LetterGarden");
        play.Until(() => Scenes.Active == "SelectLetterSubmenu" && Pointers.Enabled);
        play.Wait(5);
        Assert.That(Scenes.Active, Is.EqualTo("SelectLetterSubmenu"), "nothing else taps");
    }

    [Test]
    public void AtTheFirstStartATapShorterThanAFrameOpensItsHouseAndNoOther()
    {
        using var play = Play.Scene("SplashSound");
        play.Until(() => Scenes.Find<AutoTapTutorialHand>() != null);
        Fingers.Down(0, Sight.Free("Comparing")!.Value);
        Fingers.Up(0);
        play.Wait(5);
        Assert.That(Scenes.Active, Is.EqualTo("ComparingNumbers"));
    }

    [Test]
    public void WhereNothingCanBeSavedTheChildPlaysAllTheSame()
    {
        // Below a file there is no folder, whoever runs the tests.
        string file = Path.GetTempFileName();
        using (Host.Start("GamesStart", window: false, Path.Combine(file, "saves"), width: 640, height: 360))
        {
            Robot.Until(() => Pointers.Enabled);
            Robot.Tap("Comparing");
            Robot.Until(() => Scenes.Active == "ComparingNumbers" && Pointers.Enabled);
        }
        File.Delete(file);
    }

    [Test]
    public void HousesHopUpFromLeftToRight()
    {
        using var play = Play.Scene("GamesStart");
        string[] houses = ["LetterGarden", "StickerHouse", "Comparing", "Toys"];
        var standing = new List<string>();

        while (standing.Count < houses.Length && Clock.RealNow < 10)
        {
            play.Wait(1 / 60f);
            // Those that come together are in the wrong order.
            standing.AddRange(houses.Except(standing).Where(house => Sight.Find($"{house}/Art")!.ToWorld.M22 > 0).Reverse());
        }

        Assert.That(standing, Is.EqualTo(houses));
    }

    [Test]
    public void WhoeverSpeaksIsHeardOut()
    {
        using var play = Play.Scene("SplashSound", "ru");
        SkipDemonstration(play);
        var lines = new List<string>();
        Scenes.Find<QuarnAudio>()!.PlayAudio += it =>
        {
            if (it.Output == SoundGroup.Voice)
                lines.Add(it.Clip!.AssetName.StartsWith("praise") ? "praise" : it.Clip.AssetName);
        };
        Listen(5);
        play.Tap("Comparing");
        Listen(6);
        play.Drag("<", "Board/Place");
        Listen(6);

        Assert.That(lines, Is.EqualTo(new[] { "welcome", "comparing", "comparing-task", "praise", "comparing-sign" }));

        void Listen(float seconds)
        {
            for (double end = Clock.RealNow + seconds; Clock.RealNow < end; play.Wait(1 / 60f))
                Assert.That(SoundDevice.Busy.Count(speaker => speaker.Group == SoundGroup.Voice), Is.LessThan(2), $"after {string.Join(", ", lines)}");
        }
    }

    /// <summary>A whole word, unless all rounds are over.</summary>
    private static void FeedWorm(Play play)
    {
        play.Until(() => Pointers.Enabled && (Scenes.Active == "SelectLetterGameSubmenu" || Sight.Free("Touch") != null));
        if (Scenes.Find<SnakeTrail>() is not { } trail)
            return;
        Robot.Press("Touch");
        while (!trail.IsLastUnit)
            SnakeTests.Steer(trail, unit => SnakeController.ContentUnitsEquals(trail.GetCurrentUnit(), unit));
        Robot.Lift();
        play.Until(() => trail == null);
    }

    private static void SkipDemonstration(Play play)
    {
        play.Wait(0.1f);
        Assets.Get<AppUserSave>("AppUserSave")!.userData.IsFirstLaunch = false;
    }
}
