using MetaGame.Tutorials;
using MiniGames.Games.Ship;
using MiniGames.UI;
using Quarn.Core.Asyncs;
using QuarnGeometry;

namespace MiniGames.Games.Quarn;

/// <summary>Counts what the child has disposed of, and takes and gives hearts.</summary>
public sealed class QuarnGameController : Component
{
    [FromScene] private GameSpawner _gameSpawner;
    [FromScene] private Shield _shield;
    [FromScene] private Shaker _cameraShaker;
    [FromScene] private QuarnDifficultyController _difficultyController;
    [FromScene] private SpokenHelp _help;
    [FromScene] private PobbinQuarn _hero;
    [FromScene] private float _finishSeconds = 1.6f;
    [Inject] private MessageBus _messageBus;
    [Inject] private MiniGameProgress _progress;
    [Inject] private QuarnSoundController _soundController;
    private PromiseCompletionSource? _complete;
    private int _enemyDestroyedCount;

    /// <summary>The shield's way, at which the cups aim.</summary>
    [FromScene] public QuarnSpline ShieldSpline { get; private set; }

    [FromScene] public MiniGameHealthPanel HealthPanel { get; private set; }

    public bool IsGameRun => _complete != null;

    /// <summary>Ends when enough is disposed of.</summary>
    public Promise RunGame()
    {
        _enemyDestroyedCount = 0;
        _complete = new PromiseCompletionSource();
        _gameSpawner.StartSpawn(_difficultyController.currentDifficulty!);
        return _complete.promise;
    }

    public async Promise FinishLevel()
    {
        _soundController.Play(AudioName.WinGame);
        _shield.Movement.IsFollowing = false;
        _hero.Cheer();
        await Timeline.Delay(_finishSeconds);
    }

    protected override void OnCreated()
    {
        _messageBus.HazardDestroyed.Receive += OnHazardDestroyed;
        _messageBus.PlayerDamaged.Receive += OnPlayerDamaged;
        _messageBus.PlayerGetHealth.Receive += HealthPanel.AddHealth;
        HealthPanel.onLose += _difficultyController.LoseDifficulty;
    }

    private void OnHazardDestroyed()
    {
        if (!IsGameRun)
            return;
        _help.Answer(isRight: true);
        _progress.Increment(animated: true);
        _soundController.Play(AudioName.Progress);
        if (++_enemyDestroyedCount < _difficultyController.currentDifficulty!.GetTotalGameHazardCount())
            return;
        _gameSpawner.StopSpawn();
        PromiseCompletionSource.SafeCompleteAndNull(ref _complete);
    }

    private void OnPlayerDamaged(int health)
    {
        if (!IsGameRun)
            return;
        _help.Answer(isRight: false);
        _cameraShaker.Shake();
        bool isLast = HealthPanel.LastHit();
        // Who plays for the first time can't lose.
        if (isLast && _difficultyController.currentDifficulty!.tutorial)
            return;
        if (isLast)
            _gameSpawner.StopSpawn();
        HealthPanel.LoseHealth(pauseGame: true);
    }
}
