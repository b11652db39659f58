using Utils.Core;

namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>Sets triggers of an animator; the last two when code puts something there or takes it.</summary>
public class SnappingComponentAnimations : SnappingReaction
{
    private AnimatorAdapter _animator;

    [FromScene] public Animator animatorComponent;
    [FromScene] public string enterSnappingAnimKey = "", leaveSnappingAnimKey = "", finishSnappingAnimKey = "", applyTrigger = "", removeTrigger = "";
    [FromScene] public string[] resetTriggers = [];
    [FromScene] public bool ignoreEqualTriggers = true;

    public override void Init() => _animator = new AnimatorAdapter(animatorComponent);

    protected override void OnEnter(MotionEntryDragDropBase entry) => Play(enterSnappingAnimKey);

    protected override void OnLeave(MotionEntryDragDropBase entry) => Play(leaveSnappingAnimKey);

    protected override void OnFinish(MotionEntryDragDropBase entry) => Play(finishSnappingAnimKey);

    protected override void OnApply(MotionEntryDragDropBase entry, bool userEvent)
    {
        if (!userEvent)
            Play(applyTrigger);
    }

    protected override void OnRemove(MotionEntryDragDropBase entry, bool userEvent)
    {
        if (!userEvent)
            Play(removeTrigger);
    }

    private void Play(string key)
    {
        if (key.Length == 0)
            return;
        foreach (string trigger in resetTriggers)
            if (trigger != key)
                _animator.ResetTrigger(trigger);
        _animator.PlanTrigger(key, ignoreEqualTriggers);
    }
}
