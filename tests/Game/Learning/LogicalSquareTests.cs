using MetaGame.MiniGames;
using RodIroze.Games.LogicalSquare;

namespace Tests.Game.Learning;

public class LogicalSquareTests
{
    [Test]
    public void AWrongFigureComesBackAndTheRoundEndsWhenTheSquareIsWhole()
    {
        using var round = Play.Round("LogicalSquare", "cakes-4");
        round.Wait(3);
        var open = OpenCells();
        Assert.That(open, Has.Count.EqualTo(4));
        var tray = Scenes.Find<DragVariantController>()!;
        string wrong = open[0].Id == "0" ? "1" : "0";

        round.Drag(PathOf(tray.GetVariant(wrong)), PathOf(open[0]));
        round.Wait(0.5f);
        Assert.That(OpenCells(), Has.Count.EqualTo(4));
        foreach (var cell in open)
            round.Drag(PathOf(tray.GetVariant(cell.Id)), PathOf(cell));

        Assert.That(round.Result, Is.EqualTo(RodIrozEceneResult.Complete));
    }

    [Test]
    public void TwoFingersMayDragTwoFigures()
    {
        using var round = Play.Round("LogicalSquare", "cakes-4");
        round.Wait(3);
        // Of four open cells at least two want different figures.
        var cells = OpenCells().DistinctBy(cell => cell.Id).Take(2).ToList();
        var tray = Scenes.Find<DragVariantController>()!;

        for (int finger = 0; finger < 2; finger++)
            Robot.Press(PathOf(tray.GetVariant(cells[finger].Id)), finger);
        for (int finger = 0; finger < 2; finger++)
            Robot.MoveTo(PathOf(cells[finger]), finger);
        for (int finger = 0; finger < 2; finger++)
            Robot.Lift(finger);

        Assert.That(OpenCells(), Has.Count.EqualTo(2).And.None.AnyOf(cells));
    }

    [Test]
    public void EverySquareHasItsFiguresAndOneSolution()
    {
        var tables = Tables.Read();
        var figures = Assets.Get<DropPartCombinationConfig>("Cakes")!;
        foreach (string task in tables.Rounds("LogicalSquare"))
            foreach (var set in figures.GetSets(tables.FindDatabaseRowByTask<LogicalSquareTaskData>("LogicalSquareTasks", task)!.Difficulty))
                Assert.That(set.Combinations.Select(figure => figure.ID), Is.EqualTo(new[] { "0", "1", "2" }), task);

        foreach (string pattern in tables.FindMiniGameDataBase("LogicalSquareCombinations")!.Rows.Select(row => row.Values[1]!))
        {
            string[] rows = pattern.Split('\n');
            foreach (string line in rows.Concat(Enumerable.Range(0, 3).Select(column => string.Concat(rows.Select(row => row[column])))))
                Assert.That(line.Order(), Is.EqualTo("012"), pattern);
        }
    }

    private static List<LogicalSquareDropPart> OpenCells() => Scenes.FindAll<LogicalSquareDropPart>().FindAll(cell => cell.Interactable);

    private static string PathOf(Component part) => $"{part.Object.Parent!.Name}/{part.Object.Name}";
}
