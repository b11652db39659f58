using MetaGame.MiniGames;
using RodIroze.Games.StarsFigures.Star;

namespace Tests.Game.Learning;

public class IntroTests
{
    [TestCase("StarsCatch", "A B", "Letters")]
    [TestCase("CatchFish", "A B", "Letters")]
    [TestCase("HideColors", "red red;blue yellow", "")]
    [TestCase("FindTheSame", "bright-2", "")]
    [TestCase("Sequence", "ab-end-bright", "")]
    [TestCase("LogicalSquare", "cakes-1", "")]
    public void WhoKnowsAGamePlaysAtOnce(string scene, string task, string database)
    {
        using var round = Play.Round(scene, new EduGameArgs { Task = task, Database = database, IsKnown = true });
        round.Until(() => Scenes.Find<AreaRaycaster>()!.Enabled, most: 1);
    }

    [Test]
    public void WhoTapsTheStarThatBringsTheLetterNeedNotHearTheTaskFirst()
    {
        using var round = Play.Round("StarsCatch", task: "A B", database: "Letters");
        round.Tap("Intro/Star");
        round.Until(() => Scenes.Find<Star>() != null, most: 1);
    }
}
