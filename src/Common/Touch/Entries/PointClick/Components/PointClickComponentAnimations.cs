/*
 * On a click, locks the entry if so configured, clears the listed triggers and sets the click
 * trigger. ActivateInteraction opens that lock again.
 */
using Utils.PointersEvents;

namespace Utils.Motions.Core.PointClick.Components;

/// <summary>Sets a trigger of an animator.</summary>
public class PointClickComponentAnimations : PointClickReaction
{
    [FromScene] public Animator animatorComponent;

    /// <summary>Until somebody allows it again there is no further click.</summary>
    [FromScene] public bool disallowMotionOnClick = true;
    [FromScene] public string clickAnimKey = "Click";
    [FromScene] public string[] resetTriggers = [];

    /// <summary>
    /// This is the entry's one allowMotion lock, shared with whoever else sets it; locks under
    /// other keys still hold.
    /// </summary>
    public void ActivateInteraction() => _entry.allowMotion = true;

    protected override void OnClick(PointerEvent e)
    {
        // A blank key returns before the lock, so the entry stays clickable when there is no
        // trigger to set.
        if (string.IsNullOrWhiteSpace(clickAnimKey))
            return;
        if (disallowMotionOnClick)
            _entry.allowMotion = false;
        foreach (string trigger in resetTriggers)
            if (trigger != clickAnimKey)
                animatorComponent.Reset(trigger);
        animatorComponent.Trigger(clickAnimKey);
    }
}
