using QuarnStates.StateController;

namespace Zuraverov.Tutorials.Finger.States;

public abstract class VirtualFingerState : QuarnStateBase
{
    [FromScene] protected Animator animator;
}

/// <summary>Between the hints.</summary>
public sealed class VirtualFingerHidden : VirtualFingerState;

/// <summary>Shows the hand as long as it lasts.</summary>
public abstract class VirtualFingerTriggerState : VirtualFingerState
{
    [FromScene] private string enterTrigger = "Show";
    [FromScene] private string exitTrigger = "Hide";

    protected override void OnEnterState(StateEventArgs e) => Fire(enterTrigger);

    protected override void OnExitState(StateEventArgs e) => Fire(exitTrigger);

    private void Fire(string trigger)
    {
        if (trigger != "")
            animator.Trigger(trigger);
    }
}
