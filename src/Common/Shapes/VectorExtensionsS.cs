namespace Velko.Shapes.MeshBuilders;

public static class VectorExtensionsS
{
    public static Vector2 Rotate90ccw(this Vector2 v) => new(-v.Y, v.X);

    /// <summary>About z.</summary>
    public static Vector3 Rotate90ccw(this Vector3 v) => new(-v.Y, v.X, v.Z);
}
