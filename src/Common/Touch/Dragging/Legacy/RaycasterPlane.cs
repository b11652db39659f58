namespace Utils.Motions.Core.DragDrop;

public class RaycasterPlane(Camera camera, Vector3 position, Vector3 normal) : RaycasterCamera(camera)
{
    public override Vector3 RayToWorld(Ray ray)
    {
        // Also behind the eye: the distance counts in any case.
        ray.Hits(MotionProjectionRaycasterTransformPlane.PlaneOf(position, normal), out float distance);
        return ray.At(distance);
    }
}
