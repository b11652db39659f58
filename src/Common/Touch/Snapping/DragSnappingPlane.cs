namespace Utils.Motions.Core.DragDrop.Snapping;

/// <summary>While something is over it, it follows the finger on the plane that this object faces.</summary>
public class DragSnappingPlane : DragSnappingBase
{
    private readonly SnapHelper _snapHelper = new();

    [FromScene] public DragSnappingScaleMode scaleMode;
    [FromScene] public bool useCustomDirection;
    [FromScene] public Vector3 customDirection = Vector3.UnitZ;

    /// <summary>The finger itself counts, not the grip.</summary>
    [FromScene] public bool useOriginRay;

    public Vector3 GetDirection() => useCustomDirection ? customDirection : Object.Forward;

    public override Bounds GetSnappingBounds() => new(Object.Position, Vector3.Zero);

    protected override void OnProjection(MotionEntryDragDropBase entry, ProjectionEventArgs e) => Project(e.ray, e);

    protected override void OnSnappingMove(MotionEntryDragDropBase entry, ProjectionEventArgs e)
    {
        if (Project(useOriginRay ? e.originRay : e.ray, e))
            e.targetScale = _snapHelper.CalcScale(Object, e.targetScale, scaleMode);
    }

    protected override void OnBreakSnapping() { }

    protected override void OnFixedUpdate() { }

    protected override void OnUpdate() { }

    private bool Project(Ray ray, ProjectionEventArgs e)
    {
        if (!ray.Hits(MotionProjectionRaycasterTransformPlane.PlaneOf(Object.Position, GetDirection()), out float distance))
            return false;
        e.targetPosition = ray.At(distance);
        return true;
    }
}
