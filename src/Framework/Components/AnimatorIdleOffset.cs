namespace Quarn.Core;

/// <summary>Lets an idle animation begin at another point of its cycle than its neighbours.</summary>
public class AnimatorIdleOffset : Component
{
    [FromScene] private Animator _animator;
    [FromScene] private string _idleCycleOffsetParameter = "IdleCycleOffset";
    [FromScene] private float _idleCycleOffset;

    protected override void OnCreated() => _animator.Set(_idleCycleOffsetParameter, _idleCycleOffset);
}
