using GamesStartScene;

namespace Tests.Shell;

public class VillageTests
{
    [Test]
    public void AnimalsAreTappedWhereTheyHaveGone()
    {
        using var play = Play.Scene("GamesStart");
        play.Wait(4);

        play.Tap("Butterfly/Art");
        play.Wait(0.1f);

        var butterfly = Scenes.FindAll<Villager>().Single(it => it.Object.Name == "Butterfly").Object.Get<Animator>()!;
        Assert.That(butterfly.State(butterfly.Layer("Trick")).Name, Is.EqualTo("Run"));
    }
}
