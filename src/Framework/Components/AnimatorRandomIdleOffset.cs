namespace Quarn.Core;

/// <summary>Lets an idle animation begin anywhere in its cycle: set before the animator enters its first state.</summary>
public class AnimatorRandomIdleOffset : Component
{
    [FromScene] private Animator _animator;
    [FromScene] private string _idleCycleOffsetParameter = "IdleCycleOffset";
    [FromScene] private RangeFloat _idleCycleOffset = new(0, 1);

    protected override void OnCreated() => _animator.Set(_idleCycleOffsetParameter, _idleCycleOffset.Random());
}
