using MetaGame.Tutorials;
using Metagame.Tutorials.Events;
using Quarn.Controls.Layout;
using Quarn.Patterns.EventBus;

namespace Tests.Shell;

public class DemonstrationTests
{
    private const string Menu = """
        objects:
          Camera: { at: [0, 0, -10], tag: MainCamera, Camera: { halfHeight: 7.714, background: mint } }
          Menu:
            use: Menu
            LayoutSystem: { scaleMode: Horizontal }
            Services: { strip: Land, controller: Menu }
            FirstLaunchTutorialController: { submenuId: Letters, tapTarget: Menu }
            FirstLaunchTutorialEventBusController:
            TutorialTapTarget: { tapTransform: House }
            objects:
              Land: { LayoutRect: { size: [5760, 1080], pivot: [0, 0.5], alignMin: [0, 0.5], alignMax: [0, 0.5] }, objects: { House: { LayoutRect: { alignMin: [0, 0.5], alignMax: [0, 0.5], alignPosition: [640, 0] } } } }
          FirstLaunch: { use: FirstLaunch, at: [0, -1000], AutoTapScenario: none }
        """;

    [TestCase(false)]
    [TestCase(true)]
    public void AMenuShowsItselfWheneverItIsAskedToAlsoWhileTimeStandsStill(bool pause)
    {
        using var files = new DataFolder().With("Menu.scene.yaml", Menu);
        using var play = Play.Scene("Menu");
        var (bus, strip) = (Scenes.Find<Services>()!.Bus, Scenes.FindAll<LayoutRect>().Find(it => it.Object.Name == "Land")!);
        string opened = "";

        bus.Send(new ScrollTutorialEvent((menu, cover) => opened = $"{menu} {cover}", pause));

        Assert.That(strip.AlignPosition.X, Is.EqualTo(1920 - 5760));
        play.Wait(4.5f);
        Assert.That((strip.AlignPosition.X, opened, Clock.Scale < 1), Is.EqualTo((0f, "", pause)));
        play.Wait(1);
        Assert.That(opened, Is.EqualTo("Letters Metagame"));
    }

    [Test]
    public void InAHighWindowWhatTheHandTapsComesIntoSight()
    {
        using var files = new DataFolder().With("Menu.scene.yaml", Menu);
        using var play = Play.Scene("Menu");
        Window.Resize(360, 640);
        play.Wait(0.1f);

        Scenes.Find<Services>()!.Bus.Send(new ScrollTutorialEvent((_, _) => { }, false));
        play.Wait(4.5f);

        Assert.That(Camera.Main!.ToScreen(Sight.Find("House")!.Position).X, Is.EqualTo(180).Within(1));
    }

    public sealed class Services : Installer
    {
        [FromScene] private LayoutRect _strip;
        [FromScene] private FirstLaunchTutorialController _controller;

        public EventBus Bus { get; } = new();

        public override void InstallBindings()
        {
            Bind(Bus);
            Bind(_controller);
            Bind(new FirstLaunchTutorialScrollRect(_strip));
        }
    }
}
