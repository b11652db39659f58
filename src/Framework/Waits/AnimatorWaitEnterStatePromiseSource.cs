namespace Quarn.Core.Asyncs;

/// <summary>Until the animator comes into the state from another.</summary>
public sealed class AnimatorWaitEnterStatePromiseSource(Animator animator, int stateHash, int layer)
    : AnimatorPromiseSource(animator, stateHash, layer)
{
    private AnimatorState _stateInfo = animator.State(layer);

    public override bool IsComplete()
    {
        var state = Current;
        if (state.PathId == _stateInfo.PathId || state.Id == _stateInfo.Id)
            return false;
        _stateInfo = state;
        return IsStateEqual(state);
    }
}
