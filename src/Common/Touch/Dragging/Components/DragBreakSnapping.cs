using Utils.Motions.Core.DragDrop.Snapping;

namespace Utils.Motions.Core.DragDrop.Components;

/// <summary>As soon as the thing is moved, some places drop what they hold.</summary>
public class DragBreakSnapping : DragDropComponent, IMotionEntryDragDropInject
{
    private MotionEntryDragDropBase _motionEntry;

    [FromScene] public bool active = true;
    [FromScene] public List<DragSnappingBase> snappings = [];
    [FromScene] public bool onMove = true;

    /// <summary>When the thing comes to lie on a pile.</summary>
    [FromScene] public bool onSnap2Stack;

    public void Inject(MotionEntryDragDropBase entry) => _motionEntry = entry;

    public override void Init()
    {
        _motionEntry.onMove += (_, _) => Break(onMove);
        _motionEntry.onSnappingApply += (_, e) => Break(onSnap2Stack && e.snapping is DragSnappingStack);
    }

    private void Break(bool isWanted)
    {
        if (!active || !isWanted)
            return;
        foreach (var place in snappings)
            place.BreakSnapping();
    }
}
