using Utils.Motions.Core.DragDrop.Snapping;

namespace Utils.Motions.Core.DragDrop.Components;

/// <summary>Opens or closes a place when the thing is put into another.</summary>
public class DragDropComponentSnappingAvailability : DragDropComponent, IMotionEntryDragDropInject
{
    private DragSnappingBase? _snapping;

    [FromScene] public DragSnappingBase itemSnapping;

    /// <summary>Closes it, until the thing leaves again; off: the other way round.</summary>
    [FromScene] public bool turnOffOnSnap = true;
    [FromScene] public DragSnappingBase[] targets = [];

    public void Inject(MotionEntryDragDropBase entry)
    {
        entry.onSnappingFinish += (_, e) =>
        {
            _snapping = e.snapping;
            Allow(!turnOffOnSnap);
        };
        entry.onSnappingLeave += (_, _) => Allow(turnOffOnSnap);
    }

    private void Allow(bool value)
    {
        if (targets.Length == 0 || targets.Contains(_snapping))
            itemSnapping.allowSnap = value;
    }
}
