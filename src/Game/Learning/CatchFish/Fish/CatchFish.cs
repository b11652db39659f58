using Metagame.Audio;
using Metagame.Tutorials.Events;
using Quarn.Core;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;
using RodIroze.Games.StarsFigures;

namespace RodIroze.Games.CatchFish;

/// <summary>A fish that swims by. A right one jumps into the bucket.</summary>
[Needs(typeof(CatchFishJumpToTarget))]
public sealed class CatchFish : Catchable, IFactoryInit<CatchFishCreateArgs>
{
    [FromScene] private SceneObject _view;
    [FromScene] private SortGroup _sortGroup;
    /// <summary>In the drawing order: who leaps is in front of all.</summary>
    [FromScene] private int _leapOrder = 40;
    /// <summary>Where the helping hand taps, beside the letter.</summary>
    [FromScene] private SceneObject _tutorialTarget;
    [Inject] private CatchFishViewFactory _fishViewFactory;
    [Inject] private CatchFishTask _catchFishTask;
    [Inject] private AudioSeaFxService _audioSeaFxService;
    private CatchFishCreateArgs _args;
    private CatchFishView _fishView;

    protected override bool IsCorrect => _catchFishTask.IsCorrect(_args.Text) && _catchFishTask.IsColorCorrect(_fishView.GetColor());

    protected override bool IsRoundOver => _catchFishTask.IsComplete;

    protected override string VoiceId => _args.Text != "" ? _args.Text : _fishView.GetColor();

    protected override ICatchableAnimator Look => _fishView.FishAnimator;

    protected override TapTutorialEvent Hand => new(_tutorialTarget, Object, Pause: true);

    public void Init(CatchFishCreateArgs args)
    {
        _args = args;
        _fishView = _fishViewFactory.Instantiate(args.ViewId, _view);
        _fishView.SetText(args.Text);
        Object.Name = VoiceId;
        Object.Rotation = Along(0);
        Run(args.Path, args.MoveDuration, args.WaitDuration, args.NoDuration);
    }

    protected override Promise MoveTo(float u, float seconds)
    {
        Turn(Along(u), seconds);
        return base.MoveTo(u, seconds);
    }

    protected override async Promise JumpToTarget()
    {
        _audioSeaFxService.PlayBubbleSound();
        Tween.Finish(Object);
        _sortGroup.Order = _leapOrder;
        _fishView.FishAnimator.SetYesState();
        await Timeline.Delay(_args.NoDuration);
        _fishView.FishAnimator.SetIdleState();
        // The bucket stands farther back. A fish that turned towards it would hide its own letter and eye.
        Turn(Calc.Between(Vector3.UnitX, (_args.Target.Position - Object.Position) with { Z = 0 }), _args.JumpDuration);
        await Object.Get<CatchFishJumpToTarget>()!.JumpToTarget(_args.Target, _args.JumpPower, _args.JumpDuration);
    }

    protected override void ReportCatch(IEventBus eventBus) => eventBus.Send(new FishCatchBusEvent(_args.ViewId));

    private void Turn(Quaternion to, float seconds)
    {
        Tween.Kill(Object);
        Tween.Turn(Object, Calc.ToAngles(to), seconds).Forget();
    }

    /// <summary>It is drawn looking to the right.</summary>
    private Quaternion Along(float u) => Calc.Between(Vector3.UnitX, _args.Path.GetPosition(u).tangent);
}
