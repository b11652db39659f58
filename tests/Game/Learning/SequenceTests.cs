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

    [Test]
    public void EveryWashingLineHasOneOrderlySolution()
    {
        var tables = Tables.Read();
        foreach (string task in tables.Rounds("Sequence"))
        {
            var washing = new SequenceTask();
            washing.Setup(tables.FindDatabaseRowByTask<SequenceTaskData>("PosledovatelnostTask", task)!.Sequence);
            Assert.That(washing.DragSequence, Has.Count.InRange(2, 4), task);
            // A child who hangs them in another order that looks as good would be told that it is wrong.
            var orderly = Fillings(washing.Sequence, washing.DragSequence).Where(IsOrderly).Select(row => string.Join(' ', row)).Distinct();
            Assert.That(orderly, Is.EqualTo(new[] { string.Join(' ', washing.CorrectSequence) }), task);
        }

        static IEnumerable<string[]> Fillings(string[] row, IEnumerable<string> missing)
        {
            int gap = Array.FindIndex(row, SequenceTask.IsGap);
            return gap < 0 ? [row] : missing.SelectMany((sock, index) =>
                Fillings([.. row[..gap], sock, .. row[(gap + 1)..]], missing.Where((_, other) => other != index)));
        }

        // It repeats itself, or the right half mirrors the left.
        static bool IsOrderly(string[] row) =>
            row.SequenceEqual(row.Reverse()) || Enumerable.Range(1, 4).Any(period => row.Skip(period).SequenceEqual(row.SkipLast(period)));
    }

    private static Play Begin()
    {
        var round = Play.Round("Sequence", task: "abcd-bright");
        round.Until(() => Scenes.Find<AreaRaycaster>()!.Enabled);
        return round;
    }

    private static List<string> Gaps() => [.. Scenes.FindAll<DropSock>().Select(place => place.GetId()).Where(id => id != "")];
}
