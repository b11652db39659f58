using Quarn.Core;

namespace MetaGame.Tutorials;

/// <summary>Shows a tap right before the menu acts as if it was tapped.</summary>
public sealed class AutoTapTutorialHand : TutorialHand, IFactoryInit<AutoTapTutorialHandArgs>
{
    [FromScene] private AutoTapSpriteMask _mask;
    private SceneObject? _touchTarget, _maskTarget;

    public void Init(AutoTapTutorialHandArgs args)
    {
        _touchTarget = args.Target;
        _maskTarget = args.Mask == null ? args.Target : args.Mask.Object;
        _mask.Setup(args.Mask, args.Scale);
        Show();
    }

    public override void Stop()
    {
        _touchTarget = null;
        base.Stop();
    }

    protected override void OnLateFrame()
    {
        if (_touchTarget == null)
            return;
        Object.Position = PlaceOf(_touchTarget);
        if (_maskTarget != null)
            _mask.UpdateTransform(PlaceOf(_maskTarget));
    }
}
