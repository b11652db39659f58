namespace CoreUtils.Core.States;

/// <summary>Tells when the animator beside it enters or leaves a state.</summary>
[Needs(typeof(Animator))]
public class StateEventsListener : Component
{
    public event StateEvent? onStateEnter;

    public event StateEvent? onStateExit;

    public void OnStateEnter(Animator animator, StateEventArgs args) => onStateEnter?.Invoke(animator, args);

    public void OnStateExit(Animator animator, StateEventArgs args) => onStateExit?.Invoke(animator, args);

    protected override void OnCreated()
    {
        var animator = Object.Get<Animator>()!;
        animator.Entered += state => OnStateEnter(animator, new StateEventArgs(state, state.Layer));
        animator.Left += state => OnStateExit(animator, new StateEventArgs(state, state.Layer));
    }
}
