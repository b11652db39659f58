using RodIroze.Games.ComparingNumbers;

namespace Tests;

/// <summary>What a child does first, with the scenes that it sees.</summary>
public class FirstVisitTests
{
    [TestCase("ru")]
    [TestCase("en")]
    public void FromTheLogoIntoAGameAndHomeAgain(string language)
    {
        using var play = Play.Scene("SplashSound", language);
        play.Until(() => Scenes.Active == "GamesStart");
        play.Tap("Comparing");

        for (int round = 0; round < 3; round++)
        {
            play.Until(() => Scenes.Find<ComparingNumbersScenario>()?.Args?.Index == round);
            string task = Scenes.Find<ComparingNumbersScenario>()!.Args.Task;
            var sign = Scenes.FindAll<Sign>().Single(it => task.Contains(it.GetId()));
            play.Drag(sign.Object.Parent!.Name + "/Sign", "Board/Place");
        }

        play.Until(() => Scenes.Active == "GamesStart");
        play.Tap("Comparing");
        play.Until(() => Scenes.Active == "ComparingNumbers");
    }
}
