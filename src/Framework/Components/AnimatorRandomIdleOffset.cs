namespace Quarn.Core;

/// <summary>Lets an idle animation begin anywhere in its cycle.</summary>
public class AnimatorRandomIdleOffset : Component
{
    [FromScene] private Animator _animator;
    [FromScene] private string _idleCycleOffsetParameter = "IdleCycleOffset";
    [FromScene] private RangeFloat _idleCycleOffset = new(0, 1);

    protected override void OnStarted() => _animator.Set(_idleCycleOffsetParameter, _idleCycleOffset.Random());
}
