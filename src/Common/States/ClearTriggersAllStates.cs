namespace CoreUtils.Core.States;

/// <summary>Forgets triggers whenever any state is entered.</summary>
[Needs(typeof(StateEventsListener))]
public class ClearTriggersAllStates : Component
{
    [FromScene] public string[] triggers = [];

    protected override void OnCreated() => Object.Get<StateEventsListener>()!.onStateEnter += (animator, _) =>
    {
        foreach (string trigger in triggers)
            animator.Reset(trigger);
    };
}
