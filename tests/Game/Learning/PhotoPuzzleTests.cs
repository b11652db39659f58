using MetaGame.MiniGames;
using RodIroze.Games.PhotoPuzzle;

namespace Tests.Game.Learning;

public class PhotoPuzzleTests
{
    [Test]
    public void EachSwipeBringsTheNextPictureRoundAndRoundUntilAllStripsFit()
    {
        using var round = Play.Round("PhotoPuzzle", task: "Raccoon");
        var strips = Scenes.FindAll<PhotoSlot>();
        var controller = Scenes.Find<SlotsController>()!;
        round.Until(() => !strips[0].IsLocked);
        Assert.That(strips.Select(strip => strip.PhotoType), Has.None.EqualTo(PhotoType.Raccoon), "every strip has something to do");

        var before = strips[0].PhotoType;
        round.Drag("Strip1", "Strip1/Left");
        round.Wait(0.5f);
        round.Drag("Strip1", "Strip1/Right");
        round.Wait(0.5f);
        Assert.That(strips[0].PhotoType, Is.EqualTo(before), "there and back");

        Robot.Press("Strip1");
        Robot.MoveTo("Strip1/Left");
        round.Wait(0.5f);
        var next = strips[0].PhotoType;
        Robot.Press("Strip1", finger: 1);
        Fingers.Move(0, Fingers.Place(0) + Vector2.One);
        round.Wait(0.5f);
        Robot.Lift();
        Robot.Lift(1);
        Assert.That(strips[0].PhotoType, Is.EqualTo(next), "one slide a swipe, also when another finger comes");

        // Two hands: the second strip moves while the first one still slides.
        Robot.Press("Strip3", finger: 0);
        Robot.Press("Strip4", finger: 1);
        Robot.MoveTo("Strip3/Left", finger: 0);
        Robot.MoveTo("Strip4/Left", finger: 1);
        Robot.Lift(0);
        Robot.Lift(1);
        round.Wait(0.5f);

        // Raccoon is the last one: some of these lead over the end of the row.
        while (controller.Hint() is { } hint)
        {
            string strip = hint.Start.Name;
            round.Drag(strip, $"{strip}/{hint.Finish.Name}");
            round.Wait(0.4f);
        }

        Assert.That(round.Result, Is.EqualTo(RodIrozEceneResult.Complete));
    }
}
