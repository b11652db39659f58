using Utils.Motions.Core.DragDrop.Components;

namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>Sets a trigger on what lies here.</summary>
public class SnappingComponentEntryAnimation : SnappingReaction
{
    private readonly List<IDragDropComponentTriggersListener> _animators = [];

    [FromScene] public string trigger = "";
    [FromScene] public bool returnToDefaultState;

    protected override void OnApply(MotionEntryDragDropBase entry, bool userEvent)
    {
        entry.FindDragDropComponents(_animators);
        foreach (var animator in _animators)
        {
            animator.ResetTrigger(animator.GetDefaultTrigger());
            animator.SetTrigger(trigger);
        }
    }

    protected override void OnRemove(MotionEntryDragDropBase entry, bool userEvent)
    {
        if (!returnToDefaultState)
            return;
        entry.FindDragDropComponents(_animators);
        foreach (var animator in _animators)
        {
            animator.ResetTrigger(trigger);
            animator.SetTrigger(animator.GetDefaultTrigger());
        }
    }
}
