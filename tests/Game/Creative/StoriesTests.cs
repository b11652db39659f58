using MetaGame;

namespace Tests.Game.Creative;

public class StoriesTests
{
    // One with pages, and one that is a single animation. Friends answer taps meanwhile.
    [TestCase("Balloon", "Slide1/Part4", 90)]
    [TestCase("Snail", "Snail/Crawl/Body", 40)]
    public void AStoryLeadsBackToTheOthers(string story, string friend, float seconds)
    {
        using var play = Play.Scene("CreativeGameSubmenu");
        play.Wait(2);
        Scenes.Find<GameRunnerService>()!.RunGame("Stories");
        play.Until(() => Scenes.Active == "Stories" && Pointers.Enabled);
        play.Wait(1);
        play.Tap($"Row/{story}");
        play.Until(() => Scenes.Active == $"{story}Tale" && Pointers.Enabled);
        play.Tap(friend);
        var animator = Sight.Find(friend)!.Get<Animator>()!;
        play.Until(() => animator.State().Name == "Jump", 1);
        play.Until(() => Scenes.Active == "Stories", most: seconds);
    }
}
