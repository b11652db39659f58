namespace Quarn.Core.Asyncs;

/// <summary>Until the state was there and has been left.</summary>
public sealed class AnimatorWaitFinishStatePromiseSource(Animator animator, int stateHash, int layer)
    : AnimatorPromiseSource(animator, stateHash, layer)
{
    private bool _isWaitStateStart = true;

    public override bool IsComplete()
    {
        if (!IsStateEqual(Current))
            return !_isWaitStateStart;
        _isWaitStateStart = false;
        return false;
    }
}
