using Quarn.Audio;
using Quarn.Core.Asyncs;
using QuarnStates.StateController;
using Utils.Tutorial;

namespace Zuraverov.Tutorials.Finger.States;

public abstract class VirtualFingerState : QuarnStateBase
{
    [FromScene] protected Animator animator;
}

/// <summary>Between the hints.</summary>
public sealed class VirtualFingerHidden : VirtualFingerState;

/// <summary>Shows the hand as long as it lasts, but not before its turn.</summary>
public abstract class VirtualFingerTriggerState : VirtualFingerState
{
    [FromScene] private string enterTrigger = "Show";
    [FromScene] private string exitTrigger = "Hide";
    [Inject(Optional = true)] private QuarnAudio? _audio;

    protected bool IsShown { get; private set; }

    protected override void OnUpdateState(StateEventArgs e)
    {
        if (IsShown || !_audio.IsHandsTurn())
            return;
        IsShown = true;
        Fire(enterTrigger);
    }

    protected override void OnExitState(StateEventArgs e)
    {
        if (IsShown)
            Fire(exitTrigger);
        IsShown = false;
    }

    protected async Promise ShownAsync()
    {
        while (!IsShown)
            await Timeline.SkipFrame();
    }

    private void Fire(string trigger)
    {
        if (trigger != "")
            animator.Trigger(trigger);
    }
}
