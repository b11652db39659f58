using Metagame.Audio;
using Metagame.Tutorials.Events;
using Quarn.Core;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;
using RodIroze.Games.StarsFigures;

namespace RodIroze.Games.CatchFish;

/// <summary>A fish that swims by and rests halfway. Tapped, a right one jumps into the bucket; another one shakes its head and swims on.</summary>
[Needs(typeof(PathMove), typeof(CatchFishJumpToTarget))]
public sealed class CatchFish : Component, IFactoryInit<CatchFishCreateArgs>
{
    [FromScene] private CatchFishPointerEvents _pointerEvents;
    [FromScene] private SceneObject _view;
    /// <summary>Where the helping hand taps, beside the letter.</summary>
    [FromScene] private SceneObject _tutorialTarget;
    [Inject] private IEventBus _eventBus;
    [Inject] private CatchFishViewFactory _fishViewFactory;
    [Inject] private CatchFishTask _catchFishTask;
    [Inject] private AudioMapService _audioMapService;
    [Inject] private AudioFxService _audioFxService;
    [Inject] private AudioSeaFxService _audioSeaFxService;
    private PathMove _fishPathMove;
    private CatchFishJumpToTarget _fishJumpToTarget;
    private CatchFishCreateArgs _args;
    private CatchFishView _fishView;
    private bool _isCaught;

    public event Action<CatchFish>? Die;

    private bool IsCorrect => _catchFishTask.IsCorrect(_args.Text) && _catchFishTask.IsColorCorrect(_fishView.GetColor());

    public void Init(CatchFishCreateArgs args)
    {
        _args = args;
        _fishView = _fishViewFactory.Instantiate(args.ViewId, _view);
        _fishView.SetText(args.Text);
        Object.Name = args.Text != "" ? args.Text : args.ViewId;
        _fishPathMove.SetPath(args.Path);
        Object.Promise(Run);
    }

    /// <summary>The round is over: no more hands, and it leaves, unless it is on its way into the bucket.</summary>
    public void Finish()
    {
        _eventBus.Send(new DisableTutorialEvent());
        if (_isCaught)
            return;
        Object.CancelAllPromises();
        Object.Promise(RunToEnd);
    }

    protected override void OnCreated()
    {
        _fishPathMove = Object.Get<PathMove>()!;
        _fishJumpToTarget = Object.Get<CatchFishJumpToTarget>()!;
        _pointerEvents.Click += OnClick;
    }

    protected override void OnDestroyed() => Die?.Invoke(this);

    private void OnClick()
    {
        if (_catchFishTask.IsComplete)
            return;
        Object.CancelAllPromises();
        _audioMapService.Play(_args.Text != "" ? _args.Text : _fishView.GetColor());
        Object.Promise(IsCorrect ? Success : Fail);
        _eventBus.Send(new StopTutorialEvent());
    }

    private async Promise Run()
    {
        _fishView.FishAnimator.SetMoveState();
        Object.Rotation = Along(0);
        await SwimTo(0.5f);
        if (IsCorrect)
            _eventBus.Send(new TapTutorialEvent(_tutorialTarget, Object, Pause: true));
        _fishView.FishAnimator.SetWaitState();
        await Timeline.Delay(_args.WaitDuration);
        await RunToEnd();
    }

    private async Promise Success()
    {
        _isCaught = true;
        _pointerEvents.Click -= OnClick;
        _audioSeaFxService.PlayBubbleSound();
        Tween.Finish(Object);
        _fishView.FishAnimator.SetYesState();
        await Timeline.Delay(_args.NoDuration);
        _fishView.FishAnimator.SetIdleState();
        Turn(Calc.Between(Vector3.UnitX, _args.Target.Position - Object.Position), _args.JumpDuration);
        await _fishJumpToTarget.JumpToTarget(_args.Target, _args.JumpPower, _args.JumpDuration);
        _audioFxService.PlaySuccess();
        _eventBus.Send(new FishCatchBusEvent(_args.ViewId));
        Object.Destroy();
    }

    private async Promise Fail()
    {
        _fishView.FishAnimator.SetNoState();
        await Timeline.Delay(_args.NoDuration);
        _audioFxService.PlayFail();
        await RunToEnd();
    }

    private async Promise RunToEnd()
    {
        _fishView.FishAnimator.SetMoveState();
        await SwimTo(1);
        Object.Destroy();
    }

    private Promise SwimTo(float u)
    {
        float seconds = _args.MoveDuration * (u - _fishPathMove.GetPosition());
        Turn(Along(u), seconds);
        return _fishPathMove.MoveTo(u, seconds);
    }

    private void Turn(Quaternion to, float seconds)
    {
        Tween.Kill(Object);
        Tween.Turn(Object, Calc.ToAngles(to), seconds).Forget();
    }

    /// <summary>It is drawn looking to the right.</summary>
    private Quaternion Along(float u) => Calc.Between(Vector3.UnitX, _args.Path.GetPosition(u).tangent);
}
