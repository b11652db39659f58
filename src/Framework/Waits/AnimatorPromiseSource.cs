namespace Quarn.Core.Asyncs;

/// <summary>A wait for something that an animator does.</summary>
public abstract class AnimatorPromiseSource(Animator animator, int stateHash, int layer)
{
    public Promise promise { get; } = new();

    /// <summary>Nobody waits any more, or nothing can come.</summary>
    internal bool IsOver => promise.IsTerminated || animator == null;

    protected AnimatorState Current => animator.State(layer);

    /// <summary>Asked once late in each frame.</summary>
    public abstract bool IsComplete();

    protected bool IsStateEqual(in AnimatorState state) => state.PathId == stateHash || state.Id == stateHash;
}
