using Utils.PointersEvents;

namespace Utils.Motions.Core.DragDrop;

public delegate void ProjectionEvent(MotionEntryDragDropBase sender, ProjectionEventArgs args);

/// <summary>Where a dragged thing is about to go. Whoever hears of it may change that. Filled anew for each event.</summary>
public class ProjectionEventArgs
{
    /// <summary>Off: no place may take it.</summary>
    public bool allowSnap;

    /// <summary>Off: it isn't lifted.</summary>
    public bool allowOffset;
    public Vector3 targetPosition, targetScale;

    /// <summary>Where the finger meets the room, without the thing's own size.</summary>
    public Vector3 projectionOrigin;
    public Quaternion targetRotation;

    /// <summary>Through the thing, while originRay goes through the finger.</summary>
    public Ray ray;
    public Ray originRay;
    public PointerEventType type;

    /// <summary>The hand opens.</summary>
    public bool IsLast => type is PointerEventType.Finish or PointerEventType.Cancel;
}
