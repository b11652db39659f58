using MetaGame;
using MiniGames.Games.MyMiniGame;

namespace Tests.Mini;

public class CardsTests
{
    [Test]
    public void AllWhoLiveInTheHotelMeetAlsoAfterWrongWindows()
    {
        using var play = Play.Scene("HotelCards");
        // Three rounds with 2, 2 and 3 pairs.
        for (int pairs = 0; pairs < 7; pairs++)
        {
            play.Until(() => Windows().Count > 1, RhythmTests.MostSeconds);
            play.Wait(0.6f);
            var first = Windows()[0];
            var (same, other) = (Windows().Skip(1).First(it => it.cardImage == first.cardImage), Windows().Find(it => it.cardImage != first.cardImage));
            if (other != null)
            {
                play.Tap(first.Object.Name);
                play.Tap(other.Object.Name);
                Assert.That((first.isFaceSide, other.isFaceSide), Is.EqualTo((false, false)));
            }
            play.Tap(first.Object.Name);
            play.Tap(same.Object.Name);
            play.Until(() => first == null && same == null);
        }

        play.Until(() => Scenes.Active == "GamesStart");
        play.TakeGift();
        Assert.That(Assets.Get<MiniGamesUserSave>("MiniGamesUserSave")!.GetStatus("HotelCards", "").RunIndex, Is.EqualTo(1));
    }

    private static List<MyMiniGameCard> Windows() => [.. Scenes.Find<MyMiniGameController>()!.Cards];
}
