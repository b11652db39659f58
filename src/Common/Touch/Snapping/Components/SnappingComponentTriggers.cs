using CoreUtils.Core.Triggers;
using Utils.Core;

namespace Utils.Motions.Core.DragDrop.Snapping.Components;

public class SnappingComponentTriggers : SnappingReaction
{
    private TriggersAdapter _animatorAdapter;

    [FromScene] public bool active = true;
    [FromScene] public AnimatorTriggersAdapter triggersAdapter;
    [FromScene] public string enterTrigger = "", leaveTrigger = "", finishTrigger = "";
    [FromScene] public bool ignoreEqualTriggers = true;

    public override void Init() => _animatorAdapter = TriggersAdapter.FromAnimator(triggersAdapter);

    protected override void OnEnter(MotionEntryDragDropBase entry) => Plan(enterTrigger);

    protected override void OnLeave(MotionEntryDragDropBase entry) => Plan(leaveTrigger);

    protected override void OnFinish(MotionEntryDragDropBase entry) => Plan(finishTrigger);

    private void Plan(string trigger)
    {
        if (active)
            _animatorAdapter.PlanTriggers(trigger, ignoreEqualTriggers);
    }
}
