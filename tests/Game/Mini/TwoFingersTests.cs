using MiniGames.Games.Hexagons;
using MiniGames.Games.Memory;
using MiniGames.Games.MyMiniGame;

namespace Tests.Mini;

/// <summary>Small children tap with two fingers at once, and mean one tap.</summary>
public class TwoFingersTests
{
    [Test]
    public void AWindowOfTheHotelOpens()
    {
        using var play = Play.Scene("HotelCards");
        play.Until(() => Scenes.Find<MyMiniGameController>()!.Cards.Count > 0);
        var card = Scenes.Find<MyMiniGameController>()!.Cards[0];
        Tap(play, card.Object.Name);
        Assert.That(card.isFaceSide);
        play.Wait(0.5f);
        Robot.Press(card.Object.Name, finger: 1);
        play.Tap(card.Object.Name);
        Assert.That(card.isFaceSide, Is.False, "a hand that rests there leaves the window to the other");
    }

    [Test]
    public void ACardOfTheCaveTurns()
    {
        using var play = Play.Scene("MemoryCave");
        var game = Scenes.Find<MemoryController>()!;
        play.Until(() => game.IsClickAllowed);
        Tap(play, game.Cards[0].Object.Name);
        Assert.That(game.Cards[0].IsFaceSide);
    }

    [Test]
    public void AWrongLetterIsOneMistake()
    {
        using var play = Play.Scene("Hexagons");
        var comb = Scenes.Find<HexagonsLevelController>()!;
        play.Until(() => comb.correctHexagon is { } correct && Sight.Free(correct.Object.Name) != null);
        play.Wait(1.5f);
        int taps = 0;
        comb.onHexagonClick += _ => taps++;
        Tap(play, comb.Answers.First(it => !it.isCorrect).Object.Name);
        Assert.That(taps, Is.EqualTo(1));
    }

    [Test]
    public void TheWayOutStillWantsASecondTap()
    {
        using var play = Play.Scene("HotelCards");
        play.Wait(1);
        Tap(play, "Home");
        play.Wait(0.5f);
        Assert.That((Sight.Free("Question/Yes"), Clock.Scale), Is.EqualTo((default(Vector2?), 1f)));
        Tap(play, "Home");
        play.Until(() => Sight.Free("Question/Yes") != null);
    }

    private static void Tap(Play play, string name)
    {
        Robot.Press(name);
        Robot.Press(name, finger: 1);
        play.Wait(0.1f);
        Robot.Lift();
        Robot.Lift(finger: 1);
    }
}
