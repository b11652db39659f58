namespace Quarn.Core;

/// <summary>Each of the idle animations begins at its own point of the cycle.</summary>
public class AnimatorsRandomIdleOffset : Component
{
    [FromScene] private Animator[] _animators = [];
    [FromScene] private string _idleCycleOffsetParameter = "IdleCycleOffset";
    [FromScene] private RangeFloat _idleCycleOffset = new(0, 1);

    protected override void OnCreated()
    {
        foreach (var animator in _animators)
            animator.Set(_idleCycleOffsetParameter, _idleCycleOffset.Random());
    }
}
