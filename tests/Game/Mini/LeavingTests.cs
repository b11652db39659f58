using MiniGames.Games.FruitSlicer;
using MiniGames.Games.Quarn;
using MiniGames.Games.Ship;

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
        Assert.That(Scenes.FindAll<Speaker>().FindAll(speaker => speaker.IsPlaying).ConvertAll(speaker => speaker.Sound!.AssetName), Is.SubsetOf(new[] { "meadow" }));
    }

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
