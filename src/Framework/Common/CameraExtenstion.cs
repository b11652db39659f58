namespace Quarn.Core;

public static class CameraExtenstion
{
    /// <summary>The place under a pixel, z deep from the world's origin along the view; also behind the camera.</summary>
    public static Vector3 ScreenToWorld(this Camera camera, Vector3 screenPoint)
    {
        var ray = camera.ScreenRay(new Vector2(screenPoint.X, screenPoint.Y));
        ray.Hits(new Plane(camera.Object.Forward, -screenPoint.Z), out float distance);
        return ray.At(distance);
    }
}
