using MetaGame.MiniGames;
using MetaGame.Tutorials;
using RodIroze.Games.StarsFigures;

namespace Tests.Game.Learning;

public class CatchStarTests
{
    [TestCase("А О М", "Letters", "ru", 0)]
    [TestCase("10 1 0", "Digits", "en", 1)]
    public void OnlyTheAskedStarsCountAlsoForTwoFingers(string task, string database, string language, int index)
    {
        using var round = Play.Round("StarsCatch", task, language, database, index);
        // Its hand stops time until a right star is tapped.
        Scenes.Find<TutorialController>()!.SetTutorialEnabled(false);
        string[] texts = task.Split(' ');
        Assert.That(Scenes.Find<StarsCatchView>()!.StarView.Object.Find<Text>()!.Value, Is.EqualTo(texts[0]), "the whale shows what to catch");
        round.Tap(texts[1]);
        round.Wait(2);
        Assert.That(Count(), Is.EqualTo("0/5"));

        // One finger rests on a wrong star all the time.
        Robot.Press(texts[2], finger: 1);
        for (int i = 0; i < 5; i++)
        {
            round.Tap(texts[0]);
            // It jumps.
            round.Wait(0.6f);
        }

        Assert.That(round.Result, Is.EqualTo(RodIrozEceneResult.Complete));
        Assert.That(Count(), Is.EqualTo("5/5"));

        static string Count() => Scenes.Find<StarsProgress>()!.Object.Find<Text>()!.Value;
    }
}
