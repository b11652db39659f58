using CreativeGames.Games.Emotions;
using CreativeGames.Games.GiftBouquet;
using CreativeGames.Games.Postcard;
using MetaGame;
using Quarn.Storage;

namespace Tests.Game.Creative;

public class ChoosingTests
{
    [TestCase("ChooseVase", "Vase2")]
    [TestCase("ChoosePostcard", "Card2")]
    public void TheTappedOneIsMadeNext(string scene, string third)
    {
        using var play = Play.Scene(scene);
        play.Wait(1);
        play.Tap(third);

        play.Until(() => Scenes.Find<ScenesScenariosRunner>()?.Result != null);
        Assert.That(Scenes.Find<ScenesScenariosRunner>()!.Result, Is.EqualTo(new ChooseCreativeGameResult("2")));
    }

    [Test]
    public void GamesWhoseSaveHasLostItsListBeginAnew()
    {
        using var play = Play.Scene("ChooseEmotions");
        var (friends, vases, cards) = (new EmotionsUserModel(), new GiftBouquetUserModel(), new PostcardUserModel());
        friends.Characters.Clear();
        vases.bouquets.Clear();
        cards.Postcards.Clear();
        foreach (object record in new object[] { friends, vases, cards })
            QuarnStorageIOHelper.Save(record.GetType().Name, record);

        foreach (string scene in new[] { "Emotions", "GiftBouquet", "Postcard" })
        {
            play.Restart(scene);
            play.Until(() => Pointers.Enabled);
        }
    }
}
