/*
 * Turns each state that DragDropStates enters into an animator trigger. Init subscribes to
 * onEnterState; the handler first empties the places in drops, then picks a trigger with TriggerOf
 * and hands it to the adapter. The injected init status holds back the emptying while motion is
 * being initialized.
 */
using CoreUtils.Core.Triggers;
using Utils.Core;
using Utils.Motions.Core.DragDrop.Snapping;
using Utils.Motions.Core.DragDrop.Snapping.Components;

namespace Utils.Motions.Core.DragDrop.Components.States;

/// <summary>Shows what is done to a thing: a friend dangles in the hand and sits on a chair.</summary>
[Needs(typeof(DragDropStates))]
public class DragDropAnimatorStates : DragDropComponent, IMotionInitStatusInject
{
    private DragDropStates _states;
    private TriggersAdapter _triggersAdapter;
    private IMotionInitStatus? _motionInitStatus;

    [FromScene] public AnimatorTriggersAdapter animatorTriggersAdapter;

    /// <summary>Places of its own that drop what they hold at each change: who is lifted lets go of the spoon.</summary>
    [FromScene] public DragSnappingBase[] drops = [];
    [FromScene] public string snappingTrigger = "", dragOverTrigger = "", dragTrigger = "", moveTrigger = "", defaultTrigger = "";
    [FromScene] public bool ignoreEqualTriggers;
    [FromScene] public bool breakDrops = true;

    /// <summary>
    /// Also false when no status was injected, since the pattern does not match null.
    /// </summary>
    public bool isMotionInitializing => _motionInitStatus is { isMotionInitializing: true };

    public void Inject(IMotionInitStatus? status) => _motionInitStatus = status;

    public override void Init()
    {
        _states = Object.Get<DragDropStates>()!;
        _states.onEnterState += OnEnterState;
        _triggersAdapter = TriggersAdapter.FromAnimator(animatorTriggersAdapter);
    }

    private void OnEnterState(DragDropStates sender, DragDropStatesEventArgs e)
    {
        // During initialization the places keep what they hold, but the trigger below is still
        // planned.
        if (breakDrops && !isMotionInitializing)
            foreach (var place in drops)
                place.BreakSnapping();
        _triggersAdapter.PlanTriggers(TriggerOf(e), ignoreEqualTriggers);
    }

    /// <summary>
    /// A snapped thing asks its place first: a SnappingComponentEntryAnimatorStates there may name
    /// the trigger, and snappingTrigger serves when the component or its answer is null. If the
    /// entry's snapping is already null by now, Snap falls through to defaultTrigger, as None does.
    /// </summary>
    private string TriggerOf(DragDropStatesEventArgs e) => e.stateInfo.status switch
    {
        DragDropStatus.Drag => dragTrigger,
        DragDropStatus.Move => moveTrigger,
        DragDropStatus.DragOverSnap => dragOverTrigger,
        DragDropStatus.Snap when e.entry.snapping is { } place => place.FindSnappingComponent<SnappingComponentEntryAnimatorStates>()?.GetSnappingTriggers() ?? snappingTrigger,
        _ => defaultTrigger,
    };
}
