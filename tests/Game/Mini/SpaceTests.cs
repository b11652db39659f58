using MetaGame;
using MiniGames.Games.SpaceShield;
using MiniGames.UI;

namespace Tests.Mini;

public class SpaceTests
{
    [Test]
    public void TheFirstGameIsWonEvenByWhoOnlyLooks()
    {
        using var play = Play.Scene("Space");
        play.Until(() => Scenes.Active == "GamesStart", most: 120);
        play.TakeGift();
        Assert.That(Assets.Get<MiniGamesUserSave>("MiniGamesUserSave")!.GetStatus("Space", "").RunIndex, Is.EqualTo(1));
    }

    [Test]
    public void ACupIsHitByItsOwnPeppermintAndAHitCostsOneHeart()
    {
        using var play = Play.Scene("Space");
        var save = Scenes.Find<QuarnUserObject>()!;
        save.Load();
        save.model.gamesComplete = 2;
        save.Save();
        var hearts = Scenes.Find<MiniGameHealthPanel>()!;
        Enemy? cup = null;
        play.Until(() => (cup = Scenes.Find<Enemy>()) != null, most: 120);
        play.Wait(3);
        cup!.Object.Name = "Thrower";
        while (cup != null && cup.IsAlive)
        {
            play.Tap("Thrower");
            play.Wait(0.5f);
        }
        Assert.That(cup != null, "it tumbles off and doesn't just leave");

        int before = hearts.GetHealthCount();
        play.Until(() => Scenes.Find<ProjectileBase>() != null, most: 60);
        var biscuit = Scenes.Find<ProjectileBase>()!;
        biscuit.Object.Position = Scenes.Find<GameSpawner>()!.Object.Position + new Vector3(0, -4.3f, 0);
        play.Until(() => hearts.GetHealthCount() < before);
        play.Until(() => Clock.Scale == 1);
        Assert.That(hearts.GetHealthCount(), Is.EqualTo(before - 1));
    }
}
