/*
 * Turns a ray into the point where it meets the limits, or the point at maxDistance if it misses.
 */
namespace Utils.Motions.Core.DragDrop;

public class RaycasterMotionLimitsBase(Camera camera, MotionLimitsBase limits, float maxDistance) : RaycasterCamera(camera)
{
    public override Vector3 RayToWorld(Ray ray) => ray.At(limits.Raycast(ray, out float distance) ? distance : maxDistance);
}
