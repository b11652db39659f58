namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>Over the place things follow the finger on the plane that another object faces.</summary>
public class SnappingComponentPlane : SnappingReaction
{
    [FromScene] public SceneObject planeTransform;

    /// <summary>The finger itself counts, not the grip.</summary>
    [FromScene] public bool useOriginRay;

    public override void Init() => _snapping.onProjection += (_, e) =>
    {
        var ray = useOriginRay ? e.projectionEventArgs.originRay : e.projectionEventArgs.ray;
        if (ray.Hits(MotionProjectionRaycasterTransformPlane.PlaneOf(planeTransform.Position, planeTransform.Forward), out float distance))
            e.projectionEventArgs.targetPosition = ray.At(distance);
    };
}
