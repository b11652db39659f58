using Metagame.Audio;
using MetaGame.Tutorials;
using MiniGames.Core;
using MiniGames.UI;
using Quarn.Core.Asyncs;
using Velko.Asyncs;

namespace MiniGames.Games.Suitcase.Scenarios;

/// <summary>Suitcases come along the belt, and the child packs them: each figure glides along the zips into its hollow.</summary>
public sealed class ScenarioSuitcaseGame : GameScenarioBase
{
    [FromScene] private SuitcaseUserObject userObject;
    [FromScene] private SuitcaseDifficulty[] difficulties = [];
    [FromScene] private Suitcase suitcase;
    [FromScene] private SuitcaseLevel _levelProto;
    [FromScene] private SuitcaseTutorial tutorial;
    [FromScene] private FigureMagnetSounds magnetSounds;
    [FromScene] private float startTimeout = 3;

    /// <summary>The full suitcase is enjoyed before it leaves.</summary>
    [FromScene] private float _fullSeconds = 0.5f;

    /// <summary>So many moves in a row that bring nobody home, and the child hears the task again and sees the hand.</summary>
    [FromScene] private int _movesUntilHelp = 6;

    /// <summary>For whoever makes levels: the difficulty with this number, without the first lesson. Below 0 the child's own.</summary>
    [FromScene] private int debugDifficulty = -1;

    /// <summary>The first lesson, as if nobody had played yet.</summary>
    [FromScene] private bool debugFirstLaunch;
    [FromScene] private SpokenHelp _help;
    [FromScene] private Character _friend;
    [Inject] private MiniGameProgress progress;
    [Inject] private AudioFxService _audioFx;
    [Inject] private GameScenarioExecutor _executor;
    private SuitcaseLevel? _currentLevel;

    public IReadOnlyList<SuitcaseDifficulty> Difficulties => difficulties;

    public override AsyncChain Execute() => Planner.Chain(Object).AddPromise(PlayAsync);

    public override void OnInit() => _help.onHand += () =>
    {
        if (_currentLevel != null)
            tutorial.Help(_currentLevel);
    };

    private async Promise PlayAsync()
    {
        userObject.Load();
        var difficulty = debugDifficulty >= 0 ? difficulties[Math.Min(debugDifficulty, difficulties.Length - 1)] : userObject.GetDifficulty(difficulties);
        Log.Info("Start game difficulty " + difficulty.difficultyName);
        var maps = difficulty.levels.ToList();
        maps.Shuffle();
        bool isFirst = debugDifficulty < 0 && (debugFirstLaunch || !userObject.hasAnyComplete);
        if (isFirst)
            maps.Insert(0, tutorial.Map);
        progress.SetMaxValue(difficulty.levelsCount);
        progress.SetValue(0, animated: false);
        await Timeline.Delay(startTimeout);
        _help.Begin();
        await progress.Show();
        for (int i = 0; i < difficulty.levelsCount; i++)
        {
            await PackAsync(maps[i], difficulty, isGuided: isFirst && i == 0);
            userObject.SaveAnyComplete();
            if (i == difficulty.levelsCount - 1)
            {
                _help.Silence();
                userObject.CompleteDifficulty(difficulties);
                Log.Info("Complete game difficulty " + difficulty.difficultyName);
                _executor.CompleteGame();
            }
            _audioFx.PlayProgress();
            progress.Increment(animated: true);
            _friend.CheerAsync().Forget();
        }
    }

    private async Promise PackAsync(SuitcaseMap map, SuitcaseDifficulty difficulty, bool isGuided)
    {
        if (_currentLevel != null)
        {
            await Timeline.Delay(_fullSeconds);
            await suitcase.Hide().ToPromise();
            _currentLevel.Object.Destroy();
        }
        var level = _currentLevel = SceneObject.Copy(_levelProto, suitcase.Object);
        var full = new PromiseCompletionSource();
        level.onLevelFinish += full.SetResult;
        level.StartLevel(map, difficulty);
        foreach (var slot in level.targetSlots)
            slot.onJudged += Answer;
        int idleMoves = 0;
        foreach (var moved in level.spawnedFigures)
            moved.onEndDrag += figure =>
            {
                idleMoves = level.IsHome(figure) ? 0 : idleMoves + 1;
                if (idleMoves > 0 && idleMoves % _movesUntilHelp == 0)
                    _help.Remind();
            };
        if (isGuided)
        {
            Log.Info("start tutorial");
            tutorial.StartTutorial(level);
        }
        await suitcase.Show().ToPromise();
        level.SetFiguresActive(magnetSounds);
        if (isGuided)
            tutorial.ToNextTutorialStep();
        await full.promise;
        tutorial.Stop();
        level.SetFiguresInactive();
    }

    private void Answer(bool isRight)
    {
        _help.Answer(isRight);
        (isRight ? _friend.HopAsync() : _friend.RefuseAsync()).Forget();
    }
}
