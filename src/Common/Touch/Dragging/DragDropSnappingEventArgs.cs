using Utils.Motions.Core.DragDrop.Snapping;

namespace Utils.Motions.Core.DragDrop;

public delegate void DragDropSnappingEvent(MotionEntryDragDropBase sender, DragDropSnappingEventArgs args);

public delegate void DragDropSnappingProjectionEvent(MotionEntryDragDropBase sender, DragDropSnappingPojectionEventArgs args);

/// <summary>Filled anew for each event.</summary>
public class DragDropSnappingEventArgs
{
    public DragSnappingBase snapping = null!;
}

/// <summary>Filled anew for each event.</summary>
public class DragDropSnappingPojectionEventArgs
{
    public DragSnappingBase snapping = null!;
    public ProjectionEventArgs projectionEventArgs = null!;
}
