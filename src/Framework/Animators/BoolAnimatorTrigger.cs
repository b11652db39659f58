namespace Quarn.Core;

/// <summary>Shows its element while the object is enabled.</summary>
[Needs(typeof(BoolAnimator))]
public class BoolAnimatorTrigger : Component
{
    protected override void OnEnabled() => Object.Get<BoolAnimator>()!.SetValue(true);

    protected override void OnDisabled() => Object.Get<BoolAnimator>()?.SetValue(false);
}
