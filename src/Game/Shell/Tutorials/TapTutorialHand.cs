using Metagame.Tutorials.Events;
using Quarn.Core;

namespace MetaGame.Tutorials;

/// <summary>Taps on something, which lies in a bright spot, or on two things in turn.</summary>
public sealed class TapTutorialHand : TutorialHand, IFactoryInit<TapTutorialHandArgs>
{
    [FromScene] private SceneObject _mask;
    [FromScene] private SceneObject _maskScale;
    [FromScene] private HintHalo _light;
    /// <summary>On its way between two things.</summary>
    [FromScene] private float _speed = 14;
    private SceneObject? _touchTarget, _maskTarget, _partner;

    public void Init(TapTutorialHandArgs args)
    {
        Object.LocalScale = new Vector3(args.HandMode == TutorialHandMode.Right ? -1 : 1, 1, 1);
        (_touchTarget, _maskTarget, _partner) = (args.Target, args.MaskTarget, args.Partner);
        _maskScale.LocalScale = new Vector3(args.Scale);
        _light.Fit(args.MaskTarget);
        Show();
        Follow(1);
    }

    public override void Stop()
    {
        _touchTarget = null;
        base.Stop();
    }

    /// <summary>Between two taps. Without a partner it stays.</summary>
    public void GoToPartner()
    {
        if (_partner != null && _touchTarget != null)
            (_touchTarget, _maskTarget, _partner) = (_partner, _partner, _touchTarget);
    }

    protected override void OnLateFrame() => Follow(_partner == null ? 1 : 1 - MathF.Exp(-_speed * Clock.RealDelta));

    private void Follow(float share)
    {
        if (_touchTarget == null)
            return;
        var spot = _mask.Position;
        Object.Position = Vector3.Lerp(Object.Position, Within(PlaceOf(_touchTarget)), share);
        if (_maskTarget != null)
            _mask.Position = Vector3.Lerp(spot, PlaceOf(_maskTarget), share);
    }
}
