namespace Utils.Motions.Core.DragDrop;

/// <summary>What can't move in depth stays at its own, whatever wall the finger points at.</summary>
public class MotionProjectionRaycasterDepth(SceneObject transform) : IMotionProjectionRaycaster
{
    public bool Raycast(Ray ray, out float enter) => ray.Hits(new Plane(Vector3.UnitZ, -transform.Position.Z), out enter);
}
