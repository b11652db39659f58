namespace Utils.Motions.Core.DragDrop.Snapping;

public delegate void SnappingEvent(DragSnappingBase sender, SnappingEventArgs e);

public delegate void SnappingProjectionEvent(DragSnappingBase sender, SnappingProjectionEventArgs e);

/// <summary>Filled anew for each event.</summary>
public class SnappingEventArgs
{
    public MotionEntryDragDropBase entry = null!;

    /// <summary>A child did it. Otherwise code, which also holds things at rest again and again.</summary>
    public bool userEvent;
}

/// <summary>Filled anew for each event.</summary>
public class SnappingProjectionEventArgs
{
    public MotionEntryDragDropBase entry = null!;
    public ProjectionEventArgs projectionEventArgs = null!;
}
