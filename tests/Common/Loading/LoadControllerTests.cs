using Velko.LoadSystem;

namespace Tests.Game.Common.Loading;

public class LoadControllerTests
{
    private const string Scene = "objects: { Camera: { at: [0, 0, -10], tag: MainCamera, Camera: } }";

    [Test]
    public void ALoadThatReplacesAnotherLeavesTheScreenFree([Values("IntoGame", "Patiently")] string first, [Values(0.5f, 1, 1.5f, 2.4f)] float after)
    {
        using var files = new DataFolder()
            .With("Patiently.asset.yaml", "LoadingType: { transitionType: Way, withLoadingScreen: true }")
            .With("Patience.template.yaml", "SliderLoadScreen: { loadingType: Patiently, slider: Bar }\nobjects: { Bar: { UISlider: } }")
            .With("LoadController.template.yaml", "LoadController: { defaultLoadingType: IntoGame, screenPrefabs: [Patience.template] }")
            .With("Here.scene.yaml", Scene).With("There.scene.yaml", Scene).With("Elsewhere.scene.yaml", Scene);
        using var play = Play.Scene("Here");
        var loader = Tree.Roots(Tree.Survivors).Select(root => root.Find<LoadController>()).First(it => it != null)!;

        loader.LoadScene("There", Assets.Get<LoadingType>(first)!);
        play.Wait(after);
        loader.LoadScene("Elsewhere");
        play.Wait(4);

        Assert.That((Scenes.Active, Pointers.Enabled, loader.Object.Find<LoadingScreen>() != null), Is.EqualTo(("Elsewhere", true, false)));
    }
}
