/*
 * Runs the hunt in three stages, tutorial, waves and boss, one after the other in PlayAsync, which
 * Execute starts as a promise. BeforeExecute sets up the colours, the progress bar and the game
 * context, and AfterExecute takes them down again. The spawner's killedCounter decides when the
 * waves end, while the game context shows it on the bar.
 */
using MiniGames.Games.Teeth.GameScenarios;
using MiniGames.UI;
using Quarn.Core.Asyncs;
using Utils.Tutorial;
using Velko.Asyncs;

namespace MiniGames.Games.Teeth.ClearTeeth;

// Here the word alone would mean the namespace Utils.Timeline.
using Timeline = global::Quarn.Core.Asyncs.Timeline;

/// <summary>Bacteria play in the mouth. A stroke of the finger foams them, and they float away. Nothing can be lost.</summary>
public sealed class GameScenarioKillBacterias : GameScenarioTeeth
{
    /// <summary>How much of the progress comes before the boss.</summary>
    [FromScene] public float bossPercent = 0.8f;
    [FromScene] public bool enableTutorial = true, enableGame = true;
    [FromScene] public GameModelKillBacteriasTutorial tutorialModel;
    [FromScene] public GameModelKillBacterias[] gameModels = [];
    [FromScene] public BossFight boss;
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
        // The real trail and the one in the tutorial get the same colour; any other paste falls
        // back to blue.
        game.slash.slashPathOrigin.Color = tutorial.args.trail.Color = color switch
        {
            PasteColor.Orange => _trailOrange,
            PasteColor.Violet => _trailViolet,
            _ => _trailBlue,
        };
        ShowBrush(game.slash.slashPathOrigin.Object, color);
        // A goal of 5 kills and a share of 0.8 give 6.25, cut to 6. The waves thus bring the bar
        // to 5 of 6, and the end of PlayAsync fills it.
        maxProgress = (int)(GetProgressCount() / bossPercent);
        _progress.SetMaxValue(maxProgress);
        _progress.SetValue(0, animated: false);
        game.Begin(_progress);
        return base.BeforeExecute().AddFunc(_progress.Show);
    }

    public override AsyncChain Execute()
    {
        boss.Choose();
        return Planner.Chain(Object).AddPromise(PlayAsync);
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
        // Without a playing bacterium there is nothing to point at, so no hint is shown.
        if (bacteriasSpawner.FindPlaying() is { } bacteria)
            Object.Promise(PointAtAsync, bacteria, true);
    }

    /// <summary>
    /// Kill goals count from the start of the game, so the last model holds the total, not the sum.
    /// The list needs at least one model, even with enableGame off.
    /// </summary>
    public int GetProgressCount() => gameModels[^1].killCount;

    private async Promise PlayAsync()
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
            // Goals of 5 and then 12 ask for 7 more catches in the second model. A model whose
            // goal is already reached plays no wave.
            foreach (var model in gameModels)
                while (bacteriasSpawner.killedCounter < model.killCount)
                    await PlayWaveAsync(model);
            teethController.StopAnimationCycle();
            // This also forbids spawning; the boss fight allows it again after its cut scene.
            game.KillAllBacterias();
        }
        if (boss.IsWanted)
        {
            _analytics.SetTeethState(TeethGameState.ReachBoss);
            await boss.RunAsync();
            _analytics.SetTeethState(TeethGameState.WinBoss);
        }
        _progress.SetValue(maxProgress, animated: true);
    }

    private async Promise TeachAsync()
    {
        // If nothing could be spawned, this lesson is passed over without a delay.
        if (bacteriasSpawner.SpawnAndRun(tutorialModel.pools.QueryPool()) is not { } bacteria)
            return;
        await PointAtAsync(bacteria, untilTouched: false);
        await Timeline.Delay(tutorialModel.spawnTimeout);
    }

    private async Promise PointAtAsync(Bacteria bacteria, bool untilTouched)
    {
        tutorial.args.target = bacteria.Object;
        tutorial.StartTutorial();
        // A lesson points until the bacterium no longer plays. The hint from ShowHand also ends as
        // soon as any finger is down.
        while (bacteriasSpawner.IsPlaying(bacteria) && !(untilTouched && Pointers.Down.Count > 0))
            await Timeline.SkipFrame();
        tutorial.StopTutorial();
    }

    private async Promise PlayWaveAsync(GameModelKillBacterias model)
    {
        // The wave breaks off once the goal is reached, even if fewer than count have come.
        for (int i = 0; i < model.count && bacteriasSpawner.killedCounter < model.killCount; i++)
        {
            // The result is not looked at, so a spawn that yields nothing still uses up its turn
            // and its delay.
            bacteriasSpawner.SpawnAndRun(model.pools.QueryPool());
            await Timeline.Delay(model.spawnTimeout);
        }
        // The mouth must not get crowded while a child rests.
        while (bacteriasSpawner.aliveCount >= model.count)
            await Timeline.SkipFrame();
        // With a count of 4, the wait above ends when 3 are left, so the next wave may join
        // survivors of this one.
        await Timeline.Delay(model.reSpawnTimeout);
    }
}
