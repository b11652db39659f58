using MetaGame;

namespace Tests.Game.Creative;

public class StoriesTests
{
    [Test]
    public void AStoryLeadsBackToTheOthers()
    {
        using var play = Play.Scene("CreativeGameSubmenu");
        play.Wait(2);
        Scenes.Find<GameRunnerService>()!.RunGame("Stories");
        play.Until(() => Scenes.Active == "Stories" && Pointers.Enabled);
        play.Wait(1);
        play.Tap("Row/StoryTile");
        play.Until(() => Scenes.Active == "BalloonTale" && Pointers.Enabled);
        play.Tap("Slide1/Part4");
        var mouse = Sight.Find("Slide1/Part4")!.Get<Animator>()!;
        play.Until(() => mouse.State().Name == "Jump", 1);
        play.Until(() => Scenes.Active == "Stories", most: 90);
    }
}
