using CreativeGames;
using CreativeGames.Games.GiftBouquet;

namespace Tests.Game.Creative;

public class GiftBouquetTests
{
    [Test]
    public void ABouquetIsKeptAndBrought()
    {
        using var play = Play.Scene("GiftBouquet");
        play.Wait(2);
        play.Tap("Cell3");
        play.Tap("Tab2");
        play.Wait(2);
        play.Tap("Cell1");
        play.RestartAfterCrash("GiftBouquet");
        play.Wait(2);
        var chosen = Scenes.Find<Bouquet>()!.Settings;
        Assert.That((chosen.vaseColorId, chosen.bouquetId, chosen.leafId), Is.EqualTo((3, 1, -1)));

        play.Tap("Eraser");
        Assert.That(chosen.vaseColorId, Is.EqualTo(-1));
        Robot.Press("Next");
        Robot.Press("Tab1", finger: 1);
        Fingers.Up(0);
        Fingers.Up(1);
        play.Wait(2);
        play.Tap("Cell4");
        play.Until(() => Scenes.Find<MetaGame.ScenesScenariosRunner>()!.Result != null);
        play.Ending.AssertSeen();
    }

    [Test]
    public void WhoLeafsThroughThePagesQuicklyFindsThemFull()
    {
        using var play = Play.Scene("GiftBouquet");
        play.Wait(2);
        foreach (string tab in new[] { "Tab1", "Tab2", "Tab3" })
        {
            play.Tap(tab);
            play.Wait(0.4f);
        }
        play.Wait(1.2f);

        Assert.That(Scenes.FindAll<CreativeGamesMenuItem>().Select(cell => cell.Object.Get<Animator>()!.State().Name), Has.All.EqualTo("Rest"));
        play.Tap("Cell5");
        Assert.That(Scenes.Find<Bouquet>()!.Settings.leafId, Is.EqualTo(5));
    }

    [Test]
    public void AnEmptyPlaceIsNotMarkedAsChosen()
    {
        using var play = Play.Scene("GiftBouquet");
        play.Wait(2);
        play.Tap("Cell3");
        Assert.That(IsMarked());
        play.Tap("Tab1");
        for (int i = 0; i < 10; i++)
        {
            Assert.That(IsMarked(), Is.False);
            play.Wait(0.1f);
        }
        play.Tap("Tab0");
        play.Wait(2);
        Assert.That(IsMarked());

        static bool IsMarked() => Scenes.FindAll<Picture>().Exists(picture => picture.Object.Name == "Mark");
    }
}
