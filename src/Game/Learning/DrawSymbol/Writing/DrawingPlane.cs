namespace Quarn.Game.LearnWrite;

/// <summary>The plane in which children write.</summary>
internal static class DrawingPlane
{
    /// <summary>What lies under a finger.</summary>
    public static Vector3 Raycast(Camera camera, Vector2 screenPosition)
    {
        var ray = camera.ScreenRay(screenPosition);
        float distance = MathF.Abs(ray.Direction.Z) < 1e-6f ? 0 : -ray.Origin.Z / ray.Direction.Z;
        return ray.At(distance) with { Z = 0 };
    }
}
