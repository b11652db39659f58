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

    private static List<LogicalSquareDropPart> OpenCells() => Scenes.FindAll<LogicalSquareDropPart>().FindAll(cell => cell.Interactable);

    private static string PathOf(Component part) => $"{part.Object.Parent!.Name}/{part.Object.Name}";
}
