using MetaGame;
using MetaGame.MiniGames;
using MetaGame.Tutorials;
using RodIroze.Games.DrawSymbol;
using RodIroze.Games.Examples;
using RodIroze.Games.FindTheSame;
using RodIroze.Games.Hats;
using RodIroze.Games.LogicalSquare;
using RodIroze.Games.MixMixBox;
using RodIroze.Games.PhotoPuzzle;
using RodIroze.Games.Puzzle;
using RodIroze.Games.Sequence;
using RodIroze.Games.Snake;
using RodIroze.Games.StarsFigures.Figures;
using Tests.Game.Learning;

namespace Tests;

public class RhythmTests
{
    /// <summary>A child that has to wait longer for the next thing to do begins to tap about.</summary>
    internal const float MostSeconds = 3;

    // Before the first time it is shown how a game is played. At its end come the praise, the way home and the gift that flies out of its house.
    private const float MostToBegin = 6, MostToGift = 7;

    // A fish that was tapped has to land in the bucket.
    private const float MostToWin = 1;

    /// <summary>From the last right answer of a round until something in the next one takes a finger.</summary>
    [TestCase("ComparingNumbers")]
    [TestCase("CatchFishColors")]
    [TestCase("FindTheSame")]
    [TestCase("LogicalSquare")]
    [TestCase("Examples")]
    [TestCase("Sequence")]
    [TestCase("CatchStars")]
    [TestCase("StarFigures")]
    [TestCase("Toys")]
    [TestCase("Hats")]
    [TestCase("HideColors")]
    [TestCase("PhotoPuzzle")]
    [TestCase("LetterPicture")]
    [TestCase("WormWords")]
    [TestCase("WormColors")]
    [TestCase("DrawSymbol")]
    [TestCase("Puzzle")]
    public void AfterARightAnswerSomethingNewCanBeDoneSoon(string game)
    {
        using var play = Play.Scene("GamesStart");
        play.Until(() => Pointers.Enabled);
        Scenes.Find<GameRunnerService>()!.RunGame(game);
        if (game == "Puzzle")
            play.Tap("Pieces4");
        double start = Clock.RealNow;
        var waits = new List<double>();
        bool isLast = false;
        for (int round = 0; !isLast; round++)
        {
            play.Until(() => Scenes.Find<RodIrozEcenario>()?.Args?.Index == round && FindToy() != null);
            waits.Add(Clock.RealNow - (round == 0 ? start : s_answered));
            isLast = Scenes.Find<RodIrozEcenario>()!.Args.LastTask;
            // Its hand may stop time.
            Scenes.Find<TutorialController>()!.SetTutorialEnabled(false);
            // Until all things have come.
            play.Wait(1.5f);
            Solve(play);
        }

        play.Until(() => (Sight.Free("Stickers/Middle") ?? Sight.Free("DollHouse/Next")) != null);
        waits.Add(Clock.RealNow - s_answered);
        Assert.That(play.Ending.AssertSeen() - s_answered, Is.LessThan(MostToWin));
        TestContext.Out.WriteLine($"{game}: {string.Join(", ", waits.Select(wait => $"{wait:0.0}"))} s");
        Assert.That(waits[0], Is.LessThanOrEqualTo(MostToBegin));
        Assert.That(waits[^1], Is.LessThanOrEqualTo(MostToGift));
        Assert.That(waits[1..^1], Is.All.LessThanOrEqualTo(MostSeconds));
    }

    private static double s_answered;

    /// <summary>Where a finger can touch something in the scene. Whoever only looks on doesn't count.</summary>
    private static Vector2? FindToy()
    {
        if (!Pointers.Enabled)
            return null;
        // The whole earth steers the worm.
        if (Scenes.Find<SnakeTrail>() != null)
            return Sight.Free("Touch");
        IEnumerable<Component> toys = [.. Scenes.FindAll<IPressable>().OfType<Component>(), .. Scenes.FindAll<IDraggable>().OfType<Component>(), .. Scenes.FindAll<IClickable>().OfType<Component>()];
        foreach (var toy in toys.Where(it => it is not Character && it.IsLive && it.Object.Get<Backdrop>() == null && it.Object.Scene == Scenes.Active))
        {
            if (Sight.Center(toy.Object) is not { } place || place != Vector2.Clamp(place, Vector2.Zero, new Vector2(Screen.Width, Screen.Height)))
                continue;
            if (Aim.Best(new Pointer(0, 0) { Position = place }, null, out _).Object is { } hit && hit.Path.StartsWith(toy.Object.Path, StringComparison.Ordinal))
                return place;
        }
        return null;
    }

    private static void Solve(Play play)
    {
        string task = Scenes.Find<RodIrozEcenario>()!.Args.Task;
        switch (Scenes.Active)
        {
            case "ComparingNumbers":
                play.Drag(task.Trim([.. "0123456789"]), "Board/Place");
                break;
            case "CatchFish" or "StarsCatch":
                for (var round = Scenes.Find<RodIrozEcenario>()!; round.IsPlayed; play.Wait(1))
                {
                    // Any star will do for a figure.
                    if (round.Args.Database == "Figures")
                        TapAnything(play);
                    else
                        play.Tap(task.Split(' ')[0]);
                    s_answered = Clock.RealNow;
                }
                return;
            case "FindTheSame":
                while (Scenes.FindAll<TapSock>().FindAll(sock => sock.Object.Get<Area>()!.Enabled).GroupBy(sock => sock.ID).FirstOrDefault(alike => alike.Count() == 2) is { } pair)
                {
                    play.Until(() => Scenes.Find<AreaRaycaster>()!.Enabled);
                    foreach (var sock in pair)
                        play.Tap(sock.Object.Name);
                    play.Wait(0.6f);
                }
                break;
            case "LogicalSquare":
                foreach (var cell in Scenes.FindAll<LogicalSquareDropPart>().FindAll(cell => cell.Interactable))
                    play.Drag(PathOf(Scenes.Find<DragVariantController>()!.GetVariant(cell.Id)), PathOf(cell));
                break;
            case "Examples":
                play.Drag($"Answers/{Scenes.Find<EquationAnswers>()!.GetCorrectAnswer().Object.Name}/Number", Scenes.Find<EquationWindow>()!.GetInteractableFrame()!.Object.Name);
                break;
            case "Sequence":
                while (Scenes.FindAll<DropSock>().Find(place => place.GetId() != "") is { } gap)
                    play.Drag(PathOf(Scenes.FindAll<DragSock>().First(sock => sock.GetId() == gap.GetId() && !sock.IsBlocked)), gap.Object.Name);
                break;
            case "StarsDraw":
                int count = Scenes.FindAll<StarsFigureRay>().Max(ray => ray.StartNumber);
                for (int star = 1; star <= count; star++)
                    play.Tap($"{star}");
                break;
            case "ToyBoxes":
                foreach (string size in new[] { "Small", "Middle", "Large" })
                    play.Drag($"Toys/{size}", $"Boxes/{size}");
                break;
            case "ToyRow":
                // Until it is mixed.
                play.Wait(2);
                while (Scenes.FindAll<ToyDragDrop>().Find(toy => !toy.IsCorrect()) is { } lost)
                {
                    play.Drag(lost.Object.Name, Scenes.FindAll<ToyDragDrop>().Find(toy => toy.CurrentId == lost.Id)!.Object.Name);
                    if (Scenes.FindAll<ToyDragDrop>().Exists(toy => !toy.IsCorrect()))
                        play.Wait(0.3f);
                }
                break;
            case "Hats":
                var hats = Scenes.Find<HatManager>()!;
                play.Until(() => Scenes.Find<AreaRaycaster>()!.Enabled);
                while (hats.NextHat() is { } hat)
                {
                    play.Drag(hat.Object.Name, hats.FreePlace!.Object.Name);
                    if (hats.NextHat() != null)
                        play.Wait(0.5f);
                }
                break;
            case "HideColors":
                play.Until(() => Scenes.Find<AreaRaycaster>()!.Enabled);
                foreach (string firefly in task.Split(';')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries))
                    play.Tap($"Fireflies/{firefly}");
                break;
            case "PhotoPuzzle":
                while (Scenes.Find<SlotsController>()!.Hint() is { } hint)
                {
                    play.Drag(hint.Start.Name, $"{hint.Start.Name}/{hint.Finish.Name}");
                    if (Scenes.Find<SlotsController>()!.Hint() != null)
                        play.Wait(0.4f);
                }
                break;
            case "LetterPictureRotate":
                LetterPictureTests.PopBears(play);
                LetterPictureTests.TurnAll(play);
                break;
            case "WormLetters" or "WormColors":
                var trail = Scenes.Find<SnakeTrail>()!;
                Robot.Press("Touch");
                while (!trail.IsLastUnit)
                    SnakeTests.Steer(trail, unit => SnakeController.ContentUnitsEquals(trail.GetCurrentUnit(), unit));
                Robot.Lift();
                break;
            case "LetterTrace":
                play.Tap("Grape");
                Pen.Write(play);
                break;
            case "Puzzle":
                while (Scenes.FindAll<DragPart>().Find(part => !part.IsBlocked) is { } part)
                {
                    play.Drag(part.Object.Name, $"Place{part.Id}");
                    if (Scenes.FindAll<DragPart>(inactive: true).Exists(it => !it.IsBlocked))
                        play.Wait(0.6f);
                }
                break;
            case "LetterPictureSlice":
                LetterPictureTests.PopBears(play);
                var strips = Scenes.FindAll<SlicePuzzleElement>().OrderBy(strip => strip.RightIndex).ToList();
                var places = strips.ConvertAll(strip => Sight.Center(strip.Object)!.Value).OrderBy(place => place.X).ToList();
                foreach (var strip in strips.Where(strip => Sight.Center(strip.Object) != places[strip.RightIndex]))
                {
                    play.Wait(0.5f);
                    Fingers.Down(0, Sight.Center(strip.Object)!.Value);
                    play.Wait(0.05f);
                    Fingers.Move(0, places[strip.RightIndex]);
                    play.Wait(0.05f);
                    Fingers.Up(0);
                }
                break;
            case "StarsChoose":
                play.Tap(char.ToUpper(task[0]) + task.Split(' ')[0][1..] + "Figure");
                break;
        }
        s_answered = Clock.RealNow;
    }

    private static void TapAnything(Play play)
    {
        play.Until(() => FindToy() != null);
        Fingers.Down(0, FindToy()!.Value);
        play.Wait(0.05f);
        Fingers.Up(0);
    }

    private static string PathOf(Component part) => $"{part.Object.Parent!.Name}/{part.Object.Name}";
}
