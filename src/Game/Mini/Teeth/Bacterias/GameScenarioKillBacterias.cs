using MiniGames.UI;
using Quarn.Core.Asyncs;
using Utils.Tutorial;
using Velko.Asyncs;
using Velko.SoundSystem;

namespace MiniGames.Games.Teeth.ClearTeeth;

// Here the word alone would mean the namespace Utils.Timeline.
using Timeline = global::Quarn.Core.Asyncs.Timeline;

/// <summary>Bacteria play in the mouth. A stroke of the finger foams them, and they float away. Nothing can be lost.</summary>
public sealed class GameScenarioKillBacterias : TeethScenario
{
    [FromScene] public KillBacteriasUserData userData;

    /// <summary>How much of the progress comes before the boss.</summary>
    [FromScene] public float bossPercent = 0.8f;
    [FromScene] public bool enableTutorial = true, enableGame = true, enableBoss = true, enableHidingBoss = true;
    [FromScene] public GameModelKillBacteriasTutorial tutorialModel;
    [FromScene] public GameModelKillBacterias[] gameModels = [];
    [FromScene] public GameModelKillBacteriasBase bossModel;
    [FromScene] public GameModelKillBacteriasHidingBoss[] hidingBossModel = [];

    /// <summary>Who comes in one game after the other: 0 is the boss, 1 the one that hides.</summary>
    [FromScene] public int[] bossRandomList = [0, 1, 0, 0, 1, 1, 0, 1, 0, 1, 0, 0, 1, 1];

    /// <summary>Each announces its boss.</summary>
    [FromScene] public SceneObject bossCutSceneObject, hidingBossCutSceneObject;
    [FromScene] public float cutSceneDuration = 1.8f;
    [FromScene] public AudioModel? dangerSound;
    [FromScene] public TeethAnimationController teethController;
    [FromScene] public TeethGameContext game;
    [FromScene] public BacteriasSpawner bacteriasSpawner;
    [FromScene] public SlashTouchTutorial tutorial;

    /// <summary>The trail has the colour of the paste.</summary>
    [FromScene] private Color _trailBlue, _trailOrange, _trailViolet;
    [Inject] private MiniGameProgress _progress;
    private int maxProgress;

    public override AsyncChain BeforeExecute()
    {
        var color = parameters.GetParameter(TeethParameters.chosenPasteColor, PasteColor.Blue);
        game.slash.slashPathOrigin.Color = tutorial.args.trail.Color = color switch
        {
            PasteColor.Orange => _trailOrange,
            PasteColor.Violet => _trailViolet,
            _ => _trailBlue,
        };
        ShowBrush(game.slash.slashPathOrigin.Object, color);
        maxProgress = (int)(GetProgressCount() / bossPercent);
        _progress.SetMaxValue(maxProgress);
        _progress.SetValue(0, animated: false);
        game.Begin(_progress);
        return base.BeforeExecute().AddFunc(_progress.Show);
    }

    public override AsyncChain Execute()
    {
        bool isHiding = bossRandomList[userData.QueryBossIndex(bossRandomList.Length)] != 0;
        return Planner.Chain(Object).AddPromise(PlayAsync, enableHidingBoss && (isHiding || !enableBoss));
    }

    /// <summary>Also when it was skipped.</summary>
    public override AsyncChain AfterExecute()
    {
        EndHelp();
        tutorial.StopTutorial();
        teethController.StopAnimationCycle();
        game.KillAllBacterias();
        game.End();
        return base.AfterExecute().AddFunc(_progress.Hide);
    }

    protected override void ShowHand()
    {
        if (bacteriasSpawner.FindPlaying() is { } bacteria)
            Object.Promise(PointAtAsync, bacteria, true);
    }

    public int GetProgressCount() => gameModels[^1].killCount;

    private async Promise PlayAsync(bool isHidingBoss)
    {
        BeginHelp();
        if (enableTutorial)
        {
            for (int i = 0; i < tutorialModel.tutorialCount; i++)
                await TeachAsync();
            _analytics.SetTeethState(TeethGameState.TutorialFinish);
        }
        if (enableGame)
        {
            teethController.StartAnimationCycle();
            foreach (var model in gameModels)
                while (bacteriasSpawner.killedCounter < model.killCount)
                    await PlayWaveAsync(model);
            teethController.StopAnimationCycle();
            game.KillAllBacterias();
        }
        if (enableBoss || enableHidingBoss)
        {
            _analytics.SetTeethState(TeethGameState.ReachBoss);
            _soundController.Play(dangerSound);
            var cutScene = isHidingBoss ? hidingBossCutSceneObject : bossCutSceneObject;
            cutScene.Active = true;
            await Timeline.Delay(cutSceneDuration);
            cutScene.Active = false;
            await (isHidingBoss ? RunHidingBoss() : RunBoss());
            _analytics.SetTeethState(TeethGameState.WinBoss);
        }
        _progress.SetValue(maxProgress, animated: true);
    }

    private async Promise TeachAsync()
    {
        if (bacteriasSpawner.SpawnAndRun(tutorialModel.pools.QueryPool()) is not { } bacteria)
            return;
        await PointAtAsync(bacteria, untilTouched: false);
        await Timeline.Delay(tutorialModel.spawnTimeout);
    }

    private async Promise PointAtAsync(Bacteria bacteria, bool untilTouched)
    {
        tutorial.args.target = bacteria.Object;
        tutorial.StartTutorial();
        while (bacteriasSpawner.IsAlive(bacteria) && bacteria.dieReason == BacteriaDieReason.None && !(untilTouched && Pointers.Down.Count > 0))
            await Timeline.SkipFrame();
        tutorial.StopTutorial();
    }

    private async Promise PlayWaveAsync(GameModelKillBacterias model)
    {
        for (int i = 0; i < model.count && bacteriasSpawner.killedCounter < model.killCount; i++)
        {
            bacteriasSpawner.SpawnAndRun(model.pools.QueryPool());
            await Timeline.Delay(model.spawnTimeout);
        }
        // The mouth must not get crowded while a child rests.
        while (bacteriasSpawner.aliveCount >= model.count)
            await Timeline.SkipFrame();
        await Timeline.Delay(model.reSpawnTimeout);
    }

    private async Promise RunBoss()
    {
        bacteriasSpawner.allowSpawn = true;
        bacteriasSpawner.SpawnAndRun(bossModel.pools.QueryPool());
        // With the little ones that hop out of it.
        while (bacteriasSpawner.aliveCount > 0)
            await Timeline.SkipFrame();
    }

    private async Promise RunHidingBoss()
    {
        bacteriasSpawner.allowSpawn = true;
        foreach (var model in hidingBossModel)
        {
            model.places.Shuffle();
            List<Bacteria> fakes = [.. Enumerable.Range(0, model.fakesCount).Select(_ => Hide(model.fakesPools, model.places)).OfType<Bacteria>()];
            var master = Hide(model.pools, model.places);
            while (master != null && bacteriasSpawner.IsAlive(master))
                await Timeline.SkipFrame();
            foreach (var fake in fakes)
                if (bacteriasSpawner.IsAlive(fake) && fake.dieReason == BacteriaDieReason.None)
                    fake.behaviour.Kill();
        }
    }

    private Bacteria? Hide(BacteriasPools pools, SpawnPlacesRoll places)
    {
        if (bacteriasSpawner.Spawn(pools.QueryPool()) is not { } bacteria)
            return null;
        bacteria.behaviour.ReportEvent(places.Query());
        bacteriasSpawner.Run(bacteria);
        return bacteria;
    }
}
