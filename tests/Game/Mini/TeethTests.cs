using MiniGames.Core;
using MiniGames.Games.Teeth;
using MiniGames.Games.Teeth.ClearTeeth;
using MiniGames.Games.Teeth.GameScenarios;
using Quarn.Audio;
using Utils.Meshes.Paint;
using Utils.PointersEvents;

namespace Tests.Mini;

public class TeethTests
{
    [Test]
    public void TheTeethAreBrushedWithTheChosenPaste()
    {
        using var play = Play.Scene("Teeth");
        play.Wait(0.5f);
        Assert.That(Sight.Free("Skip"), Is.Null, "later steps need what the first ones bring");
        var cup = Scenes.Find<Cup>()!;
        Assert.That(Scope.Of(cup.Object).Get<QuarnAudio>().IsVoiceChannelBusy(), "the child hears what to do");
        var place = cup.Object.Position;
        play.Drag("Cup", "Hopping3");
        play.Wait(1.5f);
        Assert.That(Vector3.Distance(cup.Object.Position, place), Is.LessThan(0.1f), "dropped elsewhere it goes back");

        play.Drag("Cup", "CupPlace");
        play.Until(() => Scenes.Find<UIPaste>() != null);
        play.Wait(0.5f);
        play.Drag("TubeViolet/Middle", "TubePlace");
        play.Until(() => Scenes.Find<ToothpasteFill>() != null);
        play.Wait(0.5f);
        Stroke("Bristles", "Way1", "Way2", "Way3");
        Assert.That(Scenes.Find<ToothpasteFill>()!.GetLevel(), Is.EqualTo(1), "a nearly full brush is filled up");

        play.Until(() => Scenes.Find<BacteriasSpawner>() is { aliveCount: > 0 });
        var germs = Scenes.Find<BacteriasSpawner>()!;
        for (int i = 0; i < 60 && Scenes.Find<ClearTeethMotionsListener>() == null; i++)
        {
            if (Scenes.Find<GameScenarioKillBacterias>() is { game.slash.Object.IsActive: true })
                Stroke("Slash", "Upper1", "Lower7", "Lower1", "Upper7");
            play.Wait(1);
        }
        Assert.That((germs.killedCounter >= 13, germs.aliveCount), Is.EqualTo((true, 0)), "ten germs, the boss and the two in its belly have floated away");

        play.Until(() => Scenes.Find<ClearTeethMotionsListener>() != null);
        play.Wait(1);
        Assert.That(Scenes.Find<GameScenarioClearTeeth>()!.brush.FindAll<Brush>().Select(brush => brush.brushColor), Is.EqualTo(new[] { PasteColor.Violet }));
        Stroke("Wipe", "Upper1", "Upper7");
        play.Wait(0.5f);
        Assert.That(Scenes.FindAll<MeshPainter>().Count(tooth => tooth.GetLevel() == 0), Is.EqualTo(7), "what is wiped stays clean");
        Stroke("Wipe", "Lower7", "Lower4", "Lower1");
        play.Until(() => Scenes.Active == "GamesStart");
        play.TakeGift();
    }

    [Test]
    public void AHandThatRestsOnTheBristlesLetsTheOtherPaint()
    {
        using var play = Play.Scene("Teeth");
        play.Drag("Cup", "CupPlace");
        play.Until(() => Scenes.Find<UIPaste>() != null);
        play.Wait(0.5f);
        play.Drag("TubeViolet/Middle", "TubePlace");
        play.Until(() => Scenes.Find<ToothpasteFill>() != null);
        play.Wait(0.5f);
        var tube = Scenes.Find<GameScenario06FillBrush>()!.paste;
        Robot.Press("Bristles");
        play.Wait(1);
        var place = tube.Position;
        Robot.Press("Bristles", finger: 1);
        Robot.MoveTo("Way1", finger: 1);
        Assert.That(Vector3.Distance(tube.Position, place), Is.LessThan(0.1f), "the tube stays in the first hand");
        Robot.MoveTo("Way3", finger: 1);
        Assert.That(Scenes.Find<ToothpasteFill>()!.GetLevel(), Is.EqualTo(1));
    }

    [TestCase(BacteriaType.NeedleBlue, 1, 0, TestName = "AGermFloatsAwayAfterOneStroke")]
    [TestCase(BacteriaType.BubbleGreen, 0, 1, TestName = "TheFirstStrokeOnlyBurstsTheBubble")]
    [TestCase(BacteriaType.EarsGreen, 0, 2, TestName = "SomeBecomeTwo")]
    public void OneStrokeOfABrush(BacteriaType type, int caught, int left)
    {
        using var play = From("Catch");
        var germs = Scenes.Find<BacteriasSpawner>()!;
        play.Until(() => germs.aliveCount == 1);
        var germ = germs.SpawnAndRun(Scenes.FindAll<BacteriasPools>().Find(pools => pools.Object.Name == "All")!.QueryPool(type))!;
        play.Wait(0.6f);
        germ.Hit(new BacteriaHitArgs(Vector3.UnitX, new object()));
        play.Wait(2);
        Assert.That((germs.killedCounter, germs.aliveCount - 1), Is.EqualTo((caught, left)));
    }

    [Test]
    public void NothingStopsAnImmortalAttack()
    {
        using var play = From("Catch");
        var germs = Scenes.Find<BacteriasSpawner>()!;
        play.Until(() => germs.aliveCount == 1);
        var germ = germs.Spawn(Scenes.FindAll<BacteriasPools>().Find(pools => pools.Object.Name == "All")!.QueryPool(BacteriaType.NeedleBlue))!;
        var attack = new SceneObject("Attack").Add<BacteriaAttackTarget>();
        (attack.target, attack.immortal) = (Sight.Find("Upper4")!, true);
        var life = new SceneObject("Life").Add<AsyncBehaviourBacteria>();
        life.startBehaviour = [attack];
        life.Inject(germ);

        germs.Run(germ, life);
        play.Wait(0.8f);
        Assert.That((germs.IsAlive(germ), germ.GetTrailIntersectionArgs(Camera.Main!).Length), Is.EqualTo((true, 0)));
        play.Wait(0.4f);
        Assert.That((germs.IsAlive(germ), germ.Object.Position), Is.EqualTo((false, attack.target.Position)));
    }

    [Test]
    public void WhoSkipsTheHuntCanBrushAllTheSame()
    {
        using var play = From("Catch");
        var germs = Scenes.Find<BacteriasSpawner>()!;
        play.Until(() => germs.aliveCount == 1);
        play.Tap("Skip");
        play.Until(() => Scenes.Find<ClearTeethMotionsListener>() != null);
        play.Wait(1);
        Assert.That((germs.aliveCount, Scenes.Find<GameScenarioKillBacterias>()), Is.EqualTo((0, default(GameScenarioKillBacterias))));
        Stroke("Wipe", "Upper1", "Upper7");
        Assert.That(Scenes.FindAll<MeshPainter>().Find(tooth => tooth.Object.Name == "Upper4")!.GetLevel(), Is.LessThan(0.2f));
    }

    [Test]
    public void WhoeverIsEndedWhileItComesIsGone()
    {
        using var play = From("Catch");
        var game = Scenes.Find<TeethGameContext>()!;
        var germs = Scenes.Find<BacteriasSpawner>()!;
        play.Until(() => germs.aliveCount == 1);
        game.KillAllBacterias();
        play.Wait(0.2f);
        Assert.That(germs.aliveCount, Is.Zero);
    }

    [Test]
    public void TheBossesTakeTurnsAndTheSecondOneHides()
    {
        using var play = FromBoss();
        play.Until(() => Scenes.Find<BossSweets>() != null);
        Assert.That(Scenes.FindAll<Bacteria>(), Has.Count.EqualTo(1));

        play.Restart("Teeth", BeginWithBoss);
        play.Until(() => Scenes.Find<BossSweets>() != null);
        Assert.That(Scenes.FindAll<Bacteria>(), Has.Count.EqualTo(4), "three others hide with it");
        play.Wait(0.5f);
        Assert.That(Scenes.Find<BossSweets>()!.Object.Scale.X, Is.LessThan(0.5f), "it fits behind a tooth");
        for (int i = 0; i < 60 && Scenes.Find<ClearTeethMotionsListener>() == null; i++)
        {
            Stroke("Lower1", "Lower7", "Lower1");
            play.Wait(0.5f);
        }
        Assert.That(Scenes.Find<ClearTeethMotionsListener>(), Is.Not.Null);
    }

    [Test]
    public void ATouchThatIsCancelledLeavesTheBrushToTheNextFinger()
    {
        using var play = From("Clean");
        play.Until(() => Scenes.Find<ClearTeethMotionsListener>() != null);
        var listener = Scenes.Find<ClearTeethMotionsListener>()!;
        Send(PointerFilter.P1, PointerEventType.Start, -5);
        Send(PointerFilter.P2, PointerEventType.Start, 5);
        play.Wait(1);
        var brush = Scenes.Find<GameScenarioClearTeeth>()!.brush;
        Assert.That(brush.Position.X, Is.EqualTo(-5).Within(0.1f), "the second finger wipes, but the brush stays with the first one");
        Send(PointerFilter.P1, PointerEventType.Cancel, -5);
        Send(PointerFilter.P2, PointerEventType.Move, 6);
        play.Wait(1);
        Assert.That(brush.Position.X, Is.EqualTo(6).Within(0.1f));
        Assert.That(Scenes.Find<GameScenarioClearTeeth>()!.brushFx.IsPlaying, "it foams there too");

        void Send(PointerFilter finger, PointerEventType type, float x) =>
            listener.Listen(new PointerEvent((int)finger, finger, type, default, new Ray(new Vector3(x, 0, -10), Vector3.UnitZ)), new PointerEventsFilter());
    }

    private static Play From(string step) => Play.Scene("Teeth", loaded: () => Begin(step));

    private static Play FromBoss() => Play.Scene("Teeth", loaded: BeginWithBoss);

    private static void BeginWithBoss()
    {
        Begin("Catch");
        var hunt = Scenes.Find<GameScenarioKillBacterias>(inactive: true)!;
        (hunt.enableTutorial, hunt.enableGame) = (false, false);
    }

    private static void Begin(string step)
    {
        var steps = Scenes.FindAll<GameScenarioBase>(inactive: true);
        Members.Of(typeof(GameScenarioExecutor))["startScenario"].Set(Scenes.Find<GameScenarioExecutor>()!, steps.Find(it => it.Object.Name == step)!);
    }

    private static void Stroke(string start, params string[] way)
    {
        Robot.Press(start);
        foreach (string name in way)
            Robot.MoveTo(name);
        Robot.Lift();
    }
}
