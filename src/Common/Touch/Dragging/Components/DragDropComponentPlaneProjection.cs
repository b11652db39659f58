namespace Utils.Motions.Core.DragDrop.Components;

/// <summary>The thing is moved on the plane that another object faces.</summary>
public class DragDropComponentPlaneProjection : DragDropComponent
{
    [FromScene] public SceneObject planeTransform;

    public override void Init() => Object.Get<MotionEntryDragDropBase>()!.projection.raycaster = new MotionProjectionRaycasterTransformPlane(planeTransform);
}
