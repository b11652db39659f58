using QuarnStates.Conditions;
using Utils.Motions.Core.DragDrop.Snapping;

namespace Utils.Motions.Core.DragDrop.Conditions;

/// <summary>A thing lies in a certain place.</summary>
public class ConditionSnapping : QuarnCondition
{
    [FromScene] public bool inverse;
    [FromScene] public MotionEntryDragDrop entry;
    [FromScene] public DragSnappingBase? snapping;

    protected override bool OnCheck() => entry.snapping == snapping != inverse;
}
