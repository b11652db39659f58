using MiniGames.Games.Teeth;
using MiniGames.Games.Teeth.ClearTeeth;
using Utils.Meshes.Paint;

namespace Tests.Mini;

public class TeethTests
{
    [Test]
    public void TheTeethAreBrushedWithTheChosenPaste()
    {
        using var play = Play.Scene("Teeth");
        play.Wait(0.5f);
        var cup = Scenes.Find<Cup>()!;
        var place = cup.Object.Position;
        play.Drag("Cup", "Hopping3");
        play.Wait(1.5f);
        Assert.That(Vector3.Distance(cup.Object.Position, place), Is.LessThan(0.1f), "dropped elsewhere it goes back");

        play.Drag("Cup", "CupPlace");
        play.Until(() => Scenes.Find<UIPaste>() != null);
        play.Wait(0.5f);
        play.Drag("TubeViolet/Middle", "TubePlace");
        play.Until(() => Scenes.Find<ToothpasteFill>() != null);
        play.Wait(0.5f);
        Stroke("Bristles", "Way1", "Way2", "Way3");
        Assert.That(Scenes.Find<ToothpasteFill>()!.GetLevel(), Is.EqualTo(1), "a nearly full brush is filled up");

        play.Until(() => Scenes.Find<BacteriasSpawner>() is { aliveCount: > 0 });
        var germs = Scenes.Find<BacteriasSpawner>()!;
        for (int i = 0; i < 60 && Scenes.Find<ClearTeethMotionsListener>() == null; i++)
        {
            if (Scenes.Find<GameScenarioKillBacterias>() is { game.slash.Object.IsActive: true })
                Stroke("Slash", "Upper1", "Lower7", "Lower1", "Upper7");
            play.Wait(1);
        }
        Assert.That((germs.killedCounter >= 13, germs.aliveCount), Is.EqualTo((true, 0)), "ten germs, the boss and the two in its belly have floated away");

        play.Until(() => Scenes.Find<ClearTeethMotionsListener>() != null);
        play.Wait(1);
        Assert.That(Scenes.Find<GameScenarioClearTeeth>()!.brush.FindAll<Brush>().Select(brush => brush.brushColor), Is.EqualTo(new[] { PasteColor.Violet }));
        Stroke("Wipe", "Upper1", "Upper7");
        play.Wait(0.5f);
        Assert.That(Scenes.FindAll<MeshPainter>().Count(tooth => tooth.GetLevel() == 0), Is.EqualTo(7), "what is wiped stays clean");
        Stroke("Wipe", "Lower7", "Lower4", "Lower1");
        play.Until(() => Scenes.Active == "GamesStart");
        play.TakeGift();
    }

    private static void Stroke(string start, params string[] way)
    {
        Robot.Press(start);
        foreach (string name in way)
            Robot.MoveTo(name);
        Robot.Lift();
    }
}
