using MetaGame;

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
}
