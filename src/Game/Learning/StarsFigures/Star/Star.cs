using Metagame.Tutorials.Events;
using Quarn.Core;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.StarsFigures.Star;

/// <summary>A star that crosses the sky. A right one jumps to the catcher.</summary>
[Needs(typeof(StarJumpToTarget))]
public sealed class Star : Catchable, IFactoryInit<StarCreateArgs>
{
    [FromScene] private SceneObject _view;
    [FromScene] private SceneObject? _tutorialTarget;
    [Inject] private StarViewFactory _starViewFactory;
    [Inject] private CatchStarTask _catchStarTask;
    private StarCreateArgs _args;
    private StarView _starView;

    protected override bool IsCorrect => _catchStarTask.IsCorrect(_args.Text);

    protected override bool IsRoundOver => _catchStarTask.IsComplete();

    protected override string VoiceId => _args.Text;

    protected override ICatchableAnimator Look => _starView.StarAnimator;

    protected override TapTutorialEvent Hand => new(GetTutorialTransform(), _starView.GetTutorialTransform(), Pause: true);

    public void Init(StarCreateArgs args)
    {
        _args = args;
        if (args.Text != "")
            Object.Name = args.Text;
        _starView = _starViewFactory.Instantiate(args.ViewId, _view);
        _starView.SetText(args.Text);
        Run(args.Path, args.MoveDuration, args.WaitDuration, args.NoDuration);
    }

    public SceneObject GetTutorialTransform() => _tutorialTarget != null ? _tutorialTarget : _view;

    protected override Promise JumpToTarget()
    {
        _starView.StarAnimator.SetIdleState();
        return Object.Get<StarJumpToTarget>()!.JumpToTarget(_args.Target, _args.JumpPower, _args.JumpDuration);
    }

    protected override void ReportCatch(IEventBus eventBus) => eventBus.Send(new StarCatchBusEvent(_args.ViewId));
}
