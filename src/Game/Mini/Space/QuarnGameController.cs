using Metagame.Audio;
using MiniGames.Games.Ship;
using MiniGames.UI;
using Quarn.Core.Asyncs;

namespace MiniGames.Games.SpaceShield;

/// <summary>Counts what the child has disposed of, and takes and gives hearts.</summary>
public sealed class QuarnGameController : Component
{
    [FromScene] private GameSpawner _gameSpawner;
    [FromScene] private Shield _shield;
    [FromScene] private MiniGameHealthPanel _healthPanel;
    [FromScene] private MiniGameHelp _help;
    [FromScene] private Shaker _cameraShaker;
    [FromScene] private Animator _hero;
    [FromScene] private Particles _confetti;
    [FromScene] private float _finishSeconds = 1.6f;
    [Inject] private MessageBus _messageBus;
    [Inject] private MiniGameProgress _progress;
    [Inject] private AudioFxService _audioFx;
    private PromiseCompletionSource? _complete;
    private int _missing;

    /// <summary>Ends when enough is disposed of.</summary>
    public Promise RunGame(QuarnDifficultyModel difficulty)
    {
        _missing = difficulty.GetTotalGameHazardCount();
        _complete = new PromiseCompletionSource();
        _gameSpawner.StartSpawn(difficulty);
        return _complete.promise;
    }

    public async Promise FinishLevel()
    {
        _shield.IsFollowing = false;
        _hero.Trigger("Cheer");
        _confetti.Play();
        await Timeline.Delay(_finishSeconds);
    }

    protected override void OnCreated()
    {
        _messageBus.HazardDestroyed.Receive += OnHazardDestroyed;
        _messageBus.PlayerDamaged.Receive += OnPlayerDamaged;
        _messageBus.PlayerGetHealth.Receive += _healthPanel.AddHealth;
    }

    private void OnHazardDestroyed()
    {
        if (_complete == null)
            return;
        _help.Answer(isRight: true);
        _progress.Increment(animated: true);
        _audioFx.PlayProgress();
        if (--_missing > 0)
            return;
        _gameSpawner.StopSpawn();
        PromiseCompletionSource.SafeCompleteAndNull(ref _complete);
    }

    private void OnPlayerDamaged()
    {
        if (_complete == null)
            return;
        _help.Answer(isRight: false);
        _hero.Trigger("Damage");
        _cameraShaker.Shake();
        if (_healthPanel.LastHit())
            _gameSpawner.StopSpawn();
        _healthPanel.LoseHealth(pauseGame: true);
    }
}
