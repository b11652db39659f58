using Velko.Shapes;

namespace Velko.CameraUtils;

/// <summary>What a camera sees.</summary>
public static class CameraExtenstion
{
    /// <summary>Shares of the picture from the left and from below; the distance is along the view.</summary>
    public static RectPlane GetProjectionRect(this Camera camera, float widthStart, float widthEnd, float heightStart, float heightEnd, float distance) =>
        new(At(camera, widthStart, heightStart, distance), At(camera, widthEnd, heightEnd, distance));

    public static RectPlane GetProjectionRectByDistance(this Camera camera, float distance) => camera.GetProjectionRect(0, 1, 0, 1, distance);

    public static RectPlane GetProjectionRectByZ(this Camera camera, float objectZCoord) =>
        camera.GetProjectionRectByDistance(MathF.Abs(camera.Object.Position.Z - objectZCoord));

    public static Vector2 GetOrthographicSize(this Camera camera) => new Vector2(camera.Aspect, 1) * 2 * camera.HalfHeight;

    private static Vector3 At(Camera camera, float x, float y, float distance)
    {
        var ray = camera.ViewRay(new Vector2(x, y));
        // The ray begins where the view does, not at the camera.
        return ray.At((distance - camera.Near) / Vector3.Dot(ray.Direction, camera.Object.Forward));
    }
}
