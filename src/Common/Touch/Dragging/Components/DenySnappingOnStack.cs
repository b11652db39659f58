using Utils.Motions.Core.DragDrop.Snapping;

namespace Utils.Motions.Core.DragDrop.Components;

/// <summary>While the thing lies on a pile, another place takes nothing: one can't lay the table on a plate that is put away.</summary>
public class DenySnappingOnStack : DragDropComponent, IMotionEntryDragDropInject
{
    [FromScene] public DragSnappingBase denySnapping;

    public void Inject(MotionEntryDragDropBase entry)
    {
        entry.onSnappingApply += (_, e) => denySnapping.motionLocks.Deny(this, e.snapping is DragSnappingStack);
        entry.onSnappingRemove += (_, _) => denySnapping.motionLocks.Remove(this);
    }
}
