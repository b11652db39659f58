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
            play.Drag(task.Trim("0123456789".ToCharArray()), "Board/Place");
        }

        play.Until(() => Scenes.Active == "GamesStart");
        play.Tap("Comparing");
        play.Until(() => Scenes.Active == "ComparingNumbers");
    }
}
