using Metagame.Audio;
using Metagame.Tutorials.Events;
using Quarn.Core;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.StarsFigures.Star;

/// <summary>A star that crosses the sky and rests halfway. Tapped, a right one jumps to the catcher; another one shakes its head and flies on.</summary>
[Needs(typeof(PathMove), typeof(StarJumpToTarget))]
public sealed class Star : Component, IFactoryInit<StarCreateArgs>
{
    [FromScene] private StarPointerEvents _pointerEvents;
    [FromScene] private SceneObject _view;
    [FromScene] private SceneObject? _tutorialTarget;
    [Inject] private IEventBus _eventBus;
    [Inject] private StarViewFactory _starViewFactory;
    [Inject] private CatchStarTask _catchStarTask;
    [Inject] private AudioMapService _audioMapService;
    [Inject] private AudioFxService _audioFxService;
    private PathMove _starPathMove;
    private StarJumpToTarget _starJumpToTarget;
    private StarCreateArgs _args;
    private StarView _starView;
    private bool _isCaught;

    public event Action<Star>? Die;

    private bool IsCorrect => _catchStarTask.IsCorrect(_args.Text);

    public void Init(StarCreateArgs args)
    {
        _args = args;
        if (args.Text != "")
            Object.Name = args.Text;
        _starView = _starViewFactory.Instantiate(args.ViewId, _view);
        _starView.SetText(args.Text);
        _starPathMove.SetPath(args.Path);
        Object.Promise(Run);
    }

    public SceneObject GetTutorialTransform() => _tutorialTarget != null ? _tutorialTarget : _view;

    public async Promise Run()
    {
        _starView.StarAnimator.SetMoveState();
        await _starPathMove.MoveTo(0.5f, _args.MoveDuration / 2);
        if (IsCorrect)
            _eventBus.Send(new TapTutorialEvent(GetTutorialTransform(), _starView.GetTutorialTransform(), Pause: true));
        _starView.StarAnimator.SetWaitState();
        await Timeline.Delay(_args.WaitDuration);
        _starView.StarAnimator.SetMoveState();
        await _starPathMove.MoveTo(1, _args.MoveDuration / 2);
        Object.Destroy();
    }

    public async Promise Success()
    {
        _isCaught = true;
        _pointerEvents.Click -= OnClick;
        _starView.StarAnimator.SetIdleState();
        await _starJumpToTarget.JumpToTarget(_args.Target, _args.JumpPower, _args.JumpDuration);
        _audioFxService.PlaySuccess();
        _eventBus.Send(new StarCatchBusEvent(_args.ViewId));
        Object.Destroy();
    }

    public async Promise Fail()
    {
        _starView.StarAnimator.SetNoState();
        await Timeline.Delay(_args.NoDuration);
        _audioFxService.PlayFail();
        await RunToEnd();
    }

    public async Promise RunToEnd()
    {
        _starView.StarAnimator.SetMoveState();
        await _starPathMove.MoveTo(1, _args.MoveDuration * (1 - _starPathMove.GetPosition()));
        Object.Destroy();
    }

    /// <summary>The round is over: no more hands, and it leaves, unless it is on its way to the catcher.</summary>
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
        _starPathMove = Object.Get<PathMove>()!;
        _starJumpToTarget = Object.Get<StarJumpToTarget>()!;
        _pointerEvents.Click += OnClick;
    }

    protected override void OnDestroyed() => Die?.Invoke(this);

    private void OnClick()
    {
        if (_catchStarTask.IsComplete())
            return;
        Object.CancelAllPromises();
        _audioMapService.Play(_args.Text);
        Object.Promise(IsCorrect ? Success : Fail);
        _eventBus.Send(new StopTutorialEvent());
    }
}
