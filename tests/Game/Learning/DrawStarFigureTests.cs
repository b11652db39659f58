using MetaGame.MiniGames;
using RodIroze.Games.StarsFigures.Figures;

namespace Tests.Game.Learning;

public class DrawStarFigureTests
{
    [Test]
    public void StarsCountInTheirOrderOnly()
    {
        using var round = Play.Round("StarsDraw", task: "house fish");
        foreach (string star in new[] { "2", "1", "1", "3", "2", "3", "5", "4" })
            round.Tap(star);
        Assert.That(Lines(), Is.EqualTo("1-2 2-3 3-4 4-5"));

        // Another finger rests on a star that is done.
        Robot.Press("2", finger: 1);
        round.Tap("5");

        Assert.That(round.Result, Is.EqualTo(RodIrozEceneResult.Complete));
        Assert.That(Lines(), Is.EqualTo("1-2 2-3 3-4 4-5 5-1"));

        static string Lines() => string.Join(' ', Scenes.FindAll<StarsFigureRay>().Where(it => it.IsDotted).Select(it => $"{it.StartNumber}-{it.FinishNumber}"));
    }
}
