using MiniGames.UI;
using Quarn.Core.Asyncs;
using Utils.Motions.Slash;
using Utils.Tutorial;
using Velko.Asyncs;
using Velko.SoundSystem;

namespace MiniGames.Games.Teeth.ClearTeeth;

// Here the word alone would mean the namespace Utils.Timeline.
using Timeline = global::Quarn.Core.Asyncs.Timeline;

/// <summary>Waves of bacteria until so many have been caught since the game began.</summary>
public sealed class GameModelKillBacterias
{
    [FromScene] public BacteriasPools pools;

    /// <summary>After each one, and after each wave.</summary>
    [FromScene] public float spawnTimeout = 0.7f, reSpawnTimeout = 1;

    /// <summary>Of a wave.</summary>
    [FromScene] public int count = 4;
    [FromScene] public int killCount = 5;
}

/// <summary>Bacteria play in the mouth. A stroke of the finger foams them, and they float away. Nothing can be lost.</summary>
public sealed class GameScenarioKillBacterias : TeethScenario
{
    [FromScene] public int tutorialCount = 1;
    [FromScene] public GameModelKillBacterias[] gameModels = [];
    [FromScene] public BacteriasPools bossPools;
    [FromScene] public AudioModel? dangerSound;

    /// <summary>How much of the progress comes before the boss.</summary>
    [FromScene] public float bossPercent = 0.8f;
    [FromScene] public BacteriasSpawner bacteriasSpawner;
    [FromScene] public MotionListenerSlash slash;
    [FromScene] public SlashTouchTutorial tutorial;

    /// <summary>The trail has the colour of the paste.</summary>
    [FromScene] private Color _trailBlue, _trailOrange, _trailViolet;
    [Inject] private MiniGameProgress _progress;
    private Camera _camera;
    private int _maxProgress;

    public override AsyncChain BeforeExecute()
    {
        _camera = Camera.Main!;
        slash.slashPathOrigin.Color = parameters.GetParameter(TeethParameters.chosenPasteColor, PasteColor.Blue) switch
        {
            PasteColor.Orange => _trailOrange,
            PasteColor.Violet => _trailViolet,
            _ => _trailBlue,
        };
        _maxProgress = (int)(gameModels[^1].killCount / bossPercent);
        _progress.SetMaxValue(_maxProgress);
        _progress.SetValue(0, animated: false);
        bacteriasSpawner.onDie += OnDie;
        slash.Object.Active = true;
        return base.BeforeExecute().AddFunc(_progress.Show);
    }

    public override AsyncChain Execute() => Planner.Chain(Object).AddPromise(PlayAsync);

    public override AsyncChain AfterExecute()
    {
        EndHelp();
        tutorial.StopTutorial();
        bacteriasSpawner.onDie -= OnDie;
        slash.Object.Active = false;
        return base.AfterExecute().AddFunc(_progress.Hide);
    }

    protected override void OnFrame()
    {
        if (slash.Object.IsActive)
            bacteriasSpawner.ForeachAliveBacteria(Cut);
    }

    private async Promise PlayAsync()
    {
        BeginHelp();
        for (int i = 0; i < tutorialCount; i++)
            await TeachAsync(gameModels[0].pools);
        _analytics.SetTeethState(TeethGameState.TutorialFinish);
        foreach (var model in gameModels)
            while (bacteriasSpawner.killedCounter < model.killCount)
                await PlayWaveAsync(model);
        bacteriasSpawner.KillAllBacterias();
        await AllGoneAsync();

        _analytics.SetTeethState(TeethGameState.ReachBoss);
        _soundController.Play(dangerSound);
        bacteriasSpawner.SpawnAndRun(bossPools.QueryPool());
        // With the little ones that hop out of it.
        await AllGoneAsync();
        _analytics.SetTeethState(TeethGameState.WinBoss);
        _progress.SetValue(_maxProgress, animated: true);
    }

    private async Promise AllGoneAsync()
    {
        while (bacteriasSpawner.aliveCount > 0)
            await Timeline.SkipFrame();
    }

    private async Promise TeachAsync(BacteriasPools pools)
    {
        if (bacteriasSpawner.SpawnAndRun(pools.QueryPool()) is not { } bacteria)
            return;
        tutorial.args.target = bacteria.Object;
        tutorial.StartTutorial();
        while (bacteria.dieReason == BacteriaDieReason.None)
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

    private void Cut(Bacteria bacteria)
    {
        if (bacteria.GetTrailIntersectionArgs(_camera) is { } args && slash.Intersection(args) is { intersection: true } cut)
            bacteria.behaviour.ReportHit(new BacteriaHitArgs(cut.worldSegment.p1 - cut.worldSegment.p0, cut.slashId));
    }

    private void OnDie(Bacteria bacteria) => _progress.SetValue(Math.Min(bacteriasSpawner.killedCounter, gameModels[^1].killCount), animated: true);
}
