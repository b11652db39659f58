namespace Quarn.Core.Asyncs;

/// <summary>Until the state is there.</summary>
public sealed class AnimatorWaitStatePromiseSource(Animator animator, int stateHash, int layer) : AnimatorPromiseSource(animator, stateHash, layer)
{
    public override bool IsComplete() => IsStateEqual(Current);
}
