using MetaGame;
using MiniGames.Games.FruitSlicer;
using MiniGames.Games.Quarn;
using MiniGames.Games.Ship;
using MiniGames.UI;

namespace Tests.Mini;

/// <summary>The quick games stop time, shake the camera and let sounds go on while a heart is lost.</summary>
public class LeavingTests
{
    [TestCase("Jam")]
    [TestCase("Space")]
    [TestCase("Ship")]
    public void WhoeverLeavesWhileMuchGoesOnFindsTheVillageAliveAndQuiet(string game)
    {
        using var play = Play.Scene(game);
        LoseAHeart(game, play);
        play.Wait(0.6f);
        play.Tap("Home");
        play.Tap("Home");
        play.Tap("Question/Yes");
        play.Until(() => Scenes.Active == "GamesStart");
        play.Wait(2);

        Assert.That(Clock.Scale, Is.EqualTo(1));
        Assert.That(Finished(game), Is.Zero, "it wasn't won");
        Assert.That(Scenes.FindAll<Speaker>().FindAll(speaker => speaker.IsPlaying).ConvertAll(speaker => speaker.Sound!.AssetName), Is.SubsetOf(new[] { "meadow" }));
    }

    [TestCase("Jam")]
    [TestCase("Space")]
    [TestCase("Ship")]
    public void AfterTheLastHeartTheGameBeginsAnew(string game)
    {
        using var play = Play.Scene(game);
        play.Wait(3);
        var hearts = Scenes.Find<MiniGameHealthPanel>()!;
        while (hearts.LoseHealth() != null)
            play.Wait(0.1f);
        play.Wait(6);
        play.Tap("Again/Panel/Buttons/First/Button");
        play.Until(() => hearts == null && Scenes.Active == game);
        play.Wait(4);
        Assert.That((Scenes.Active, Scenes.Find<MiniGameHealthPanel>()?.GetHealthCount(), Clock.Scale), Is.EqualTo((game, 3, 1f)));
        Assert.That(Finished(game), Is.Zero, "it wasn't won");
    }

    private static int Finished(string game) => Assets.Get<MiniGamesUserSave>("MiniGamesUserSave")!.GetStatus(game, "").RunIndex;

    private static void LoseAHeart(string game, Play play)
    {
        switch (game)
        {
            case "Jam":
                var fruit = Scenes.Find<FruitSlicerUserObject>()!;
                fruit.Load();
                fruit.model.gamesCompleted = 9;
                fruit.Save();
                SliceableObject? burr = null;
                play.Until(() => (burr = Scenes.Find<FruitSlicerGameController>()!.ActiveFruits.FirstOrDefault(it => it is SliceableBomb && it.Object.Position.Y > -4)) != null, most: 90);
                burr!.Object.Name = "Touched";
                play.Tap("Touched");
                play.Until(() => Clock.Scale == 0);
                break;
            case "Space":
                play.Tap("Hero");
                play.Until(() => Scenes.Find<Comet>() != null, most: 60);
                Scenes.Find<Comet>()!.Object.Position = Scenes.Find<Player>()!.Object.Position;
                play.Until(() => Clock.Scale == 0);
                break;
            default:
                var ship = Scenes.Find<ShipController>()!;
                play.Until(() => ship.IsSailing);
                ship.Object.Position = Scenes.Find<ShipCourse>()!.Obstacles.Find(it => it.Kind == ShipObstacleKind.Maelstrom)!.Object.Position;
                play.Until(() => !ship.IsSailing);
                break;
        }
    }
}
