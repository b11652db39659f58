namespace Utils.Motions.Core.DragDrop.Snapping;

/// <summary>Guides things along a line, and lets them go when the hand does.</summary>
public class DragSnappingLine : DragSnappingBase
{
    private readonly SnapHelper _snapHelper = new();

    [FromScene] public bool allowOffset;
    [FromScene] public bool rotateEntry = true;
    [FromScene] public SceneObject snapPoint0, snapPoint1;

    /// <summary>How far along the line the ray passes it: 0 at the first point, 1 at the second, and beyond.</summary>
    public bool GetProjection(Ray ray, out float result)
    {
        result = 0;
        Vector3 start = snapPoint0.Position, line = snapPoint1.Position - start;
        // This plane holds the line and the shortest way from it to the ray.
        var plane = MotionProjectionRaycasterTransformPlane.PlaneOf(start, Vector3.Cross(line, Vector3.Cross(line, ray.Direction)));
        if (!ray.Hits(plane, out float distance))
            return false;
        result = Vector3.Dot(line, ray.At(distance) - start) / line.LengthSquared();
        return true;
    }

    public override Bounds GetSnappingBounds() => new Bounds(snapPoint0.Position, Vector3.Zero).With(snapPoint1.Position);

    protected override void OnProjection(MotionEntryDragDropBase entry, ProjectionEventArgs e) => e.allowSnap = !e.IsLast;

    protected override void OnSnappingMove(MotionEntryDragDropBase entry, ProjectionEventArgs e)
    {
        if (!GetProjection(e.ray, out float t))
            return;
        t = Math.Clamp(t, 0, 1);
        e.allowOffset = allowOffset;
        e.targetPosition = _snapHelper.CalcSpring(Vector3.Lerp(snapPoint0.Position, snapPoint1.Position, t), e.targetPosition);
        if (rotateEntry)
            e.targetRotation = Quaternion.Lerp(snapPoint0.Rotation, snapPoint1.Rotation, t);
    }

    protected override void OnBreakSnapping() { }

    protected override void OnFixedUpdate() { }

    protected override void OnUpdate() { }
}
