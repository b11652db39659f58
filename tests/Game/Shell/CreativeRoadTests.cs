using MetaGame;
using Quarn.Core;
using Quarn.Core.Asyncs;

namespace Tests.Shell;

/// <summary>The way through a creative game: choose, make, choose again, leave.</summary>
public class CreativeRoadTests
{
    private static readonly List<string> s_calls = [];

    [Test]
    public void TheChildChoosesAndMakesUntilItLeaves()
    {
        s_calls.Clear();
        const string Camera = "Camera: { at: [0, 0, -10], tag: MainCamera, Camera: }";
        using var files = new DataFolder()
            .With("GamesRegistry.asset.yaml", "GamesRegistry: { creativeGames: [{ gameId: Painting, chooseScene: Shelf, gameScene: Easel }] }")
            .With("Painting.meta.csv", "ID\nPainting\n")
            .With("Start.scene.yaml", $$"""objects: { {{Camera}} }""")
            .With("Shelf.scene.yaml", $$"""objects: { {{Camera}}, Shelf: { Choice } }""")
            .With("Easel.scene.yaml", $$"""objects: { {{Camera}}, Easel: { Making } }""")
            .With("CreativeGameSubmenu.scene.yaml", $$"""objects: { {{Camera}} }""");
        using var play = Play.Scene("Start");
        play.Wait(1);
        Scenes.Find<GameRunnerService>()!.RunGame("Painting");
        play.Until(() => Scenes.Active == "CreativeGameSubmenu");

        Assert.That(s_calls, Is.EqualTo(new[] { "first choice", "cat, first time", "choice", "dog", "choice" }));
    }

    private sealed class Choice : ChooseCreativeGameScenario
    {
        public override void OnInit() => s_calls.Add(Args.TutorialAllowed ? "first choice" : "choice");

        public override async Promise<ChooseCreativeGameResult?> RunScenario()
        {
            await Timeline.Delay(0.1f);
            return s_calls.Count switch
            {
                1 => new ChooseCreativeGameResult("cat"),
                3 => new ChooseCreativeGameResult("dog"),
                _ => null,
            };
        }
    }

    private sealed class Making : CreativeGameScenario
    {
        public override void OnInit() => s_calls.Add(Args.SelectedGameId + (Args.tutorialAllowed ? ", first time" : ""));

        public override async Promise<VoidType> RunScenario()
        {
            await Timeline.Delay(0.1f);
            return default;
        }
    }
}
