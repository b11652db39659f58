using Metagame.Audio;
using Quarn.Audio;
using Quarn.Controls;
using Quarn.Core.Asyncs;
using RodIroze.Games.StarsFigures.Star;

namespace RodIroze.Games.StarsFigures;

/// <summary>While the task is spoken, a star brings the letter that is asked for, and the catcher gets it: at once when the child taps it.</summary>
public sealed class CatchStarIntroScenario : Component
{
    [FromScene] private SceneObject _starTransform;
    [FromScene] private SceneObject _startPosition;
    [FromScene] private SceneObject _finishPosition;
    [FromScene] private StarView _starView;
    [FromScene] private Control _starControl;
    [FromScene] private StarJumpToTarget _starJumpToTarget;
    [FromScene] private StarPointerEvents _starPointerEvents;
    [FromScene] private float _jumpPower = 5;
    [FromScene] private float _jumpDuration = 0.5f;
    [FromScene] private float _waitDuration = 1;
    [FromScene] private float _moveDuration = 0.5f;
    [FromScene] private float _finishDelay = 1;
    [FromScene] private StarsTarget _starsTarget;
    [FromScene] private StarsCatch _starsCatch;
    [FromScene] private StarsCatchView _starsCatchView;
    [Inject] private QuarnAudio _quarnAudio;
    private PromiseCompletionSource? _tap;

    public void Init(string text)
    {
        _starView.SetText(text);
        _starsCatchView.StarView.SetText(text);
        _starView.StarAnimator.SetMoveState();
        _starTransform.Position = _startPosition.Position;
        _starTransform.LocalScale = _startPosition.LocalScale;
        _starsCatch.SetIntroIdleState();
    }

    public async Promise RunScenario()
    {
        await Object.PromiseAny(BringLetterAsync, WaitForTapAsync);
        _starControl.Interactive = false;
        _starView.StarAnimator.SetIdleWithTextState();
        Tween.Scale(_starTransform, Vector3.One, _jumpDuration).Forget();
        await _starJumpToTarget.JumpToTarget(_starsTarget.Target, _jumpPower, _jumpDuration);
        _starControl.Visible = false;
        _starsCatch.PlayIntroShowTask();
        await Timeline.Delay(_finishDelay);
    }

    protected override void OnCreated() => _starPointerEvents.Click += () => PromiseCompletionSource.SafeCompleteAndNull(ref _tap);

    private async Promise BringLetterAsync()
    {
        await Tween.Move(_starTransform, _finishPosition.Position, _moveDuration).ToPromise();
        _starView.StarAnimator.SetWaitState();
        await _quarnAudio.WaitForVoiceAsync();
        await Timeline.Delay(_waitDuration);
    }

    private Promise WaitForTapAsync() => (_tap = new PromiseCompletionSource()).promise;
}
