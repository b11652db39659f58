using MiniGames.Games.Memory;

namespace Tests.Mini;

public class MemoryTests
{
    private static MemoryController Game => Scenes.Find<MemoryController>()!;

    [Test]
    public void PairsAreFoundFromTheHouseInTheVillageToTheGift()
    {
        using var play = Play.Scene("GamesStart");
        play.Until(() => Sight.Free("Butterfly") != null);
        Robot.Swipe("Butterfly", -0.8f);
        play.Wait(1);
        play.Tap("Memory");
        play.Until(() => Scenes.Active == "MemoryCave");
        // The first game has two rounds, with two and three pairs.
        for (int pairs = 0; pairs < 5; pairs++)
        {
            play.Until(() => Game.IsClickAllowed && Game.Cards.Count > 1);
            var first = Game.Cards[0];
            var (same, other) = (Game.Cards.Skip(1).First(it => it.CardSprite == first.CardSprite), Game.Cards.FirstOrDefault(it => it.CardSprite != first.CardSprite));
            if (other != null)
            {
                Turn(first, other);
                Assert.That((first.IsFaceSide, other.IsFaceSide), Is.EqualTo((false, false)));
            }
            Turn(first, same);
            Assert.That(Game.Cards, Does.Not.Contain(first).And.Not.Contain(same));
        }
        play.Until(() => Scenes.Active == "GamesStart");
        play.TakeGift();

        void Turn(MemoryCard card, MemoryCard next)
        {
            play.Tap(card.Object.Name);
            play.Tap(next.Object.Name);
            Assert.That(Game.IsClickAllowed, Is.False, "nobody turns a third one meanwhile");
            play.Until(() => Game.IsClickAllowed);
        }
    }
}
