/*
 * Meets rays with the plane through an object, square to its forward direction, and offers the
 * same plane maths to RaycasterPlane.
 */
namespace Utils.Motions.Core.DragDrop;

/// <summary>The plane that an object faces.</summary>
public class MotionProjectionRaycasterTransformPlane(SceneObject transform) : IMotionProjectionRaycaster
{
    /// <summary>
    /// Position and direction are read on each call, so the plane moves with the object.
    /// </summary>
    public bool Raycast(Ray ray, out float enter) => ray.Hits(PlaneOf(transform.Position, transform.Forward), out enter);

    internal static Plane PlaneOf(Vector3 point, Vector3 normal)
    {
        normal = Calc.Normal(normal);
        // Points on the plane satisfy normal · p + D = 0, hence the minus: point (0, 0, 2) with
        // normal (0, 0, 1) gives D = -2.
        return new Plane(normal, -Vector3.Dot(normal, point));
    }
}
