using MetaGame.MiniGames;
using RodIroze.Games.Sequence;

namespace Tests.Game.Learning;

public class SequenceTests
{
    [Test]
    public void EachGapTakesOnlyItsSock()
    {
        // The gaps want a star, then a heart; the tub holds them in this order.
        using var round = Begin();
        round.Drag("Sock1", onto: "Place7");
        round.Drag("Sock1", onto: "Wall");
        round.Wait(0.5f);
        Assert.That(Gaps(), Is.EqualTo(new[] { "star", "heart" }));

        round.Drag("Sock2", onto: "Place7");
        round.Drag("Sock1", onto: "Place6");

        Assert.That(round.Result, Is.EqualTo(RodIrozEceneResult.Complete));
    }

    [Test]
    public void TwoHandsHangOneSockAfterTheOther()
    {
        using var round = Begin();
        Robot.Press("Sock1", finger: 0);
        Robot.Press("Sock2", finger: 1);
        Robot.MoveTo("Place6", finger: 0);
        Robot.MoveTo("Place7", finger: 1);
        // The second sock is still in the tub: only one is held at a time.
        Robot.Lift(1);
        Assert.That(Gaps(), Has.Count.EqualTo(2));

        Robot.Lift(0);
        Assert.That(Gaps(), Is.EqualTo(new[] { "heart" }));
        round.Drag("Sock2", onto: "Place7");

        Assert.That(round.Result, Is.EqualTo(RodIrozEceneResult.Complete));
    }

    [Test]
    public void OnlyTheHandThatHoldsASockDropsIt()
    {
        using var round = Begin();
        Robot.Press("Sock1", finger: 0);
        Robot.Press("Sock1", finger: 1);
        Robot.MoveTo("Wall", finger: 0);
        Robot.MoveTo("Place6", finger: 1);
        Robot.Lift(1);
        Assert.That(Gaps(), Has.Count.EqualTo(2));

        Robot.MoveTo("Place6", finger: 0);
        Robot.Lift(0);
        Assert.That(Gaps(), Is.EqualTo(new[] { "heart" }));
    }

    private static Play Begin()
    {
        var round = Play.Round("Sequence", task: "abcd-bright");
        round.Until(() => Scenes.Find<AreaRaycaster>()!.Enabled);
        return round;
    }

    private static List<string> Gaps() => [.. Scenes.FindAll<DropSock>().Select(place => place.GetId()).Where(id => id != "")];
}
