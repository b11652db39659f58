using Metagame.Tutorials.Events;
using Quarn.Core;

namespace MetaGame.Tutorials;

/// <summary>Taps on something, which lies in a bright spot.</summary>
public sealed class TapTutorialHand : TutorialHand, IFactoryInit<TapTutorialHandArgs>
{
    [FromScene] private SceneObject _mask;
    [FromScene] private SceneObject _maskScale;
    [FromScene] private HintHalo _light;
    private SceneObject? _touchTarget, _maskTarget;

    public void Init(TapTutorialHandArgs args)
    {
        Object.LocalScale = new Vector3(args.HandMode == TutorialHandMode.Right ? -1 : 1, 1, 1);
        (_touchTarget, _maskTarget) = (args.Target, args.MaskTarget);
        _maskScale.LocalScale = new Vector3(args.Scale);
        _light.Fit(args.MaskTarget);
        Show();
        Follow();
    }

    public override void Stop()
    {
        _touchTarget = null;
        base.Stop();
    }

    protected override void OnLateFrame() => Follow();

    private void Follow()
    {
        if (_touchTarget == null)
            return;
        Object.Position = Within(PlaceOf(_touchTarget));
        if (_maskTarget != null)
            _mask.Position = PlaceOf(_maskTarget);
    }
}
