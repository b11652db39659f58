using MetaGame;
using MiniGames.Games.Ship;
using MiniGames.UI;

namespace Tests.Mini;

public class ShipTests
{
    [Test]
    public void TheWindBringsEvenAnIdleCaptainToTheArch()
    {
        using var play = Play.Scene("Ship");
        play.Until(() => Scenes.Active == "GamesStart", most: 120);
        play.TakeGift();
        Assert.That(Assets.Get<MiniGamesUserSave>("MiniGamesUserSave")!.GetStatus("Ship", "").RunIndex, Is.EqualTo(1));
    }

    [Test]
    public void TheHelmTurnsTheShipWithTheFingerAndNoWhirlpoolTakesTwoHearts()
    {
        using var play = Play.Scene("Ship");
        var ship = Scenes.Find<ShipController>()!;
        var helm = Scenes.Find<ShipHelm>()!;
        play.Until(() => ship.IsSailing);
        play.Drag("HintStart", "HintFinish");
        Assert.That(helm.Rotation, Is.GreaterThan(5), "clockwise is to the right");
        play.Drag("HintFinish", "HintStart");
        play.Drag("HintFinish", "HintStart");
        Assert.That(helm.Rotation, Is.LessThan(-5));

        var hearts = Scenes.Find<MiniGameHealthPanel>()!;
        ship.Object.Position = Scenes.Find<ShipCourse>()!.Obstacles.Find(it => it.Kind == ShipObstacleKind.Maelstrom)!.Object.Position;
        play.Until(() => !ship.IsSailing);
        play.Until(() => ship.IsSailing);
        play.Wait(3);
        Assert.That(hearts.GetHealthCount(), Is.EqualTo(2));
    }
}
