using Metagame.Audio;
using Metagame.Tutorials.Events;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.StarsFigures;

/// <summary>
/// Something that passes by on a curve and rests halfway. Tapped, a right one is caught; another one shakes its head and moves on.
/// </summary>
[Needs(typeof(PathMove))]
public abstract class Catchable : Component
{
    [FromScene] private PressEvents _pointerEvents;
    [FromScene] private Area _area;
    [Inject] private IEventBus _eventBus;
    [Inject] private AudioMapService _audioMapService;
    [Inject] private AudioFxService _audioFxService;
    private PathMove _pathMove;
    private float _moveDuration, _waitDuration, _noDuration;
    private bool _isCaught;

    /// <summary>It is gone, caught or not.</summary>
    public event Action<Catchable>? Die;

    protected abstract bool IsCorrect { get; }

    /// <summary>The child has caught enough.</summary>
    protected abstract bool IsRoundOver { get; }

    /// <summary>What is said when it is tapped.</summary>
    protected abstract string VoiceId { get; }

    protected abstract ICatchableAnimator Look { get; }

    /// <summary>The helping hand that shows itself on a right one at rest.</summary>
    protected abstract TapTutorialEvent Hand { get; }

    /// <summary>The round is over: no more hands, and it leaves, unless it is caught already.</summary>
    public void Finish()
    {
        _eventBus.Send(new DisableTutorialEvent());
        if (_isCaught)
            return;
        Object.CancelAllPromises();
        Object.Promise(RunToEnd);
    }

    /// <summary>Sends it on its way. Times are in seconds.</summary>
    protected void Run(SplinePath path, float moveDuration, float waitDuration, float noDuration)
    {
        _pathMove = Object.Get<PathMove>()!;
        _pathMove.SetPath(path);
        (_moveDuration, _waitDuration, _noDuration) = (moveDuration, waitDuration, noDuration);
        Object.Promise(Run);
    }

    /// <summary>Its way to where the caught ones are.</summary>
    protected abstract Promise JumpToTarget();

    /// <summary>It has arrived there.</summary>
    protected abstract void ReportCatch(IEventBus eventBus);

    /// <param name="seconds">How long it takes from where it is.</param>
    protected virtual Promise MoveTo(float u, float seconds) => _pathMove.MoveTo(u, seconds);

    protected override void OnCreated() => _pointerEvents.Click += Tap;

    protected override void OnDestroyed() => Die?.Invoke(this);

    private void Tap()
    {
        if (_isCaught || IsRoundOver)
            return;
        Object.CancelAllPromises();
        _audioMapService.Play(VoiceId);
        _isCaught = IsCorrect;
        // While a hand stops time, a caught one in the air must not lie over the one that is to be tapped.
        _area.Enabled = !_isCaught;
        Object.Promise(_isCaught ? Success : Fail);
        _eventBus.Send(new AnswerBusEvent(_isCaught));
        _eventBus.Send(new StopTutorialEvent());
    }

    private async Promise Run()
    {
        Look.SetMoveState();
        await MoveTo(0.5f);
        if (IsCorrect)
            _eventBus.Send(Hand);
        Look.SetWaitState();
        await Timeline.Delay(_waitDuration);
        await RunToEnd();
    }

    private async Promise Success()
    {
        await JumpToTarget();
        _audioFxService.PlaySuccess();
        ReportCatch(_eventBus);
        Object.Destroy();
    }

    private async Promise Fail()
    {
        Look.SetNoState();
        // Also while a helping hand stops time: later the sound would seem to mean the next tap.
        await Timeline.Delay(_noDuration, unscaled: true);
        _audioFxService.PlayFail();
        await RunToEnd();
    }

    private async Promise RunToEnd()
    {
        Look.SetMoveState();
        await MoveTo(1);
        Object.Destroy();
    }

    private Promise MoveTo(float u) => MoveTo(u, _moveDuration * (u - _pathMove.GetPosition()));
}
