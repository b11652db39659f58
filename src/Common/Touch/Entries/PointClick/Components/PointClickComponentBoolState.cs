/*
 * Keeps isOpen in step with an animator bool and a set of snapping places. A click, Open and Init
 * all go through Set, which stores the value, writes it to the animator, updates the places and
 * calls onOpen last. Clicks on the entry are locked separately, by the animator state entered.
 */
using CoreUtils.Core.States;
using Utils.Motions.Core.DragDrop.Snapping;

namespace Utils.Motions.Core.PointClick.Components;

/// <summary>Opens and closes, like a cupboard, and its places with it.</summary>
public class PointClickComponentBoolState : PointClickComponent, IPointClickInject
{
    private MotionEntryPointClick _entry;

    [FromScene] public Animator animator;
    [FromScene] public string animationKey = "IsOpen";
    [FromScene] public StateEventsListener? stateEventsListener;

    /// <summary>While it opens or closes there is no click.</summary>
    [FromScene] public string[] disallowMotionsStates = ["Open", "Close"];

    /// <summary>Closed, they take nothing and keep what they have.</summary>
    [FromScene] public DragSnappingBase[] snappings = [];
    [FromScene] public bool isOpen;

    /// <summary>
    /// Starts as a delegate that does nothing, so Set can call it unchecked; it must not be set to
    /// null.
    /// </summary>
    public Action<bool> onOpen = _ => { };

    public void Inject(MotionEntryPointClick entry) => _entry = entry;

    public override void Init()
    {
        _entry.onClick += (_, _) => Set(!isOpen);
        // Entering "Open" passes true to Deny; entering a state outside the list passes false.
        if (stateEventsListener != null)
            stateEventsListener.onStateEnter += (_, args) => _entry.motionLocks.Deny(this, Array.Exists(disallowMotionsStates, args.stateInfo.Is));
        // Brings the animator and places in line with the starting isOpen; an onOpen assigned
        // before Init hears that value too.
        Set(isOpen);
    }

    public void Open() => Set(true);

    public void SetUnscaled(bool unscaled) => animator.Unscaled = unscaled;

    private void Set(bool value)
    {
        isOpen = value;
        animator.Set(animationKey, isOpen);
        foreach (var place in snappings)
        {
            place.lockDragEntries = !isOpen;
            place.motionLocks.Allow(this, isOpen);
        }
        onOpen(isOpen);
    }
}
