using MetaGame;
using MiniGames.Games.MyMiniGame;

namespace Tests.Mini;

public class CardsTests
{
    // Three rounds with 2, 2 and 3 pairs, later with 3, 4 and 4.
    [TestCase(0, 7)]
    [TestCase(20, 11)]
    public void AllWhoLiveInTheHotelMeetAlsoAfterWrongWindows(int games, int count)
    {
        using var play = Play.Scene("HotelCards", loaded: () =>
        {
            for (int i = 0; i < games; i++)
                Scenes.Find<MyMiniGameDifficultyController>()!.CompleteDifficulty();
        });
        for (int pairs = 0; pairs < count; pairs++)
        {
            Assert.That(Finished(), Is.Zero, "it is won with the last pair");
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
        Assert.That(Finished(), Is.EqualTo(1));
    }

    private static int Finished() => Assets.Get<MiniGamesUserSave>("MiniGamesUserSave")!.GetStatus("HotelCards", "").RunIndex;

    private static List<MyMiniGameCard> Windows() => [.. Scenes.Find<MyMiniGameController>()!.Cards];
}
