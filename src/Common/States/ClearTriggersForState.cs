namespace CoreUtils.Core.States;

/// <summary>Forgets triggers when one state is entered.</summary>
[Needs(typeof(StateEventsListener))]
public class ClearTriggersForState : Component
{
    [FromScene] public bool active = true;
    [FromScene] public string stateName = "";
    [FromScene] public string[] triggers = [];

    protected override void OnCreated() => Subscribe(Object.Get<StateEventsListener>()!);

    protected virtual void Subscribe(StateEventsListener listener) => listener.onStateEnter += ClearTriggers;

    protected void ClearTriggers(Animator animator, StateEventArgs args)
    {
        if (!active || !args.stateInfo.Is(stateName))
            return;
        foreach (string trigger in triggers)
            animator.Reset(trigger);
    }
}
