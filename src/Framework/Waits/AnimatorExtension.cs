namespace Quarn.Core.Asyncs;

/// <summary>Waits for animators. A state goes by its name or its path; the answer comes late in a frame, never inside the call.</summary>
public static class AnimatorExtension
{
    /// <summary>Until the animator is in the state.</summary>
    public static Promise WaitStateAsync(this Animator animator, string stateName, int layer = 0) =>
        animator.WaitStateAsync(Animator.Id(stateName), layer);

    /// <inheritdoc cref="WaitStateAsync(Animator, string, int)"/>
    public static Promise WaitStateAsync(this Animator animator, int stateHash, int layer = 0) =>
        Wait(animator, new AnimatorWaitStatePromiseSource(animator, stateHash, layer));

    /// <summary>Until the animator comes into the state. If it is there now, it must leave first.</summary>
    public static Promise WaitStateEnterAsync(this Animator animator, string stateName, int layer = 0) =>
        animator.WaitStateEnterAsync(Animator.Id(stateName), layer);

    /// <inheritdoc cref="WaitStateEnterAsync(Animator, string, int)"/>
    public static Promise WaitStateEnterAsync(this Animator animator, int stateHash, int layer = 0) =>
        Wait(animator, new AnimatorWaitEnterStatePromiseSource(animator, stateHash, layer));

    /// <summary>Until the animator was in the state and has left it.</summary>
    public static Promise WaitStateFinishAsync(this Animator animator, string stateName, int layer = 0) =>
        animator.WaitStateFinishAsync(Animator.Id(stateName), layer);

    /// <inheritdoc cref="WaitStateFinishAsync(Animator, string, int)"/>
    public static Promise WaitStateFinishAsync(this Animator animator, int stateHash, int layer = 0) =>
        Wait(animator, new AnimatorWaitFinishStatePromiseSource(animator, stateHash, layer));

    /// <summary>Until the trigger has led out of the present state and the next one has ended too.</summary>
    public static async Promise SetTriggerAsync(this Animator animator, string triggerName, int layer = 0)
    {
        int before = animator.State(layer).PathId;
        animator.Trigger(triggerName);
        await animator.WaitStateFinishAsync(before, layer);
        await animator.WaitStateFinishAsync(animator.State(layer).PathId, layer);
    }

    private static Promise Wait(Animator animator, AnimatorPromiseSource source) =>
        animator.GetOrAddComponent<QuarnAsyncAnimatorProxy>().AddPromise(source);
}
