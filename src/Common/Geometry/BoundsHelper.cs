namespace Utils;

public static class BoundsHelper
{
    private static readonly List<Vector3> _boundsCache = [];

    /// <summary>The smallest box around the points.</summary>
    public static Bounds GetBounds(IReadOnlyList<Vector3> points)
    {
        var bounds = points.Count == 0 ? default : new Bounds(points[0], Vector3.Zero);
        foreach (var point in points)
            bounds = bounds.With(point);
        return bounds;
    }

    public static Vector3 Limit(Bounds limits, Vector3 position) => Vector3.Clamp(position, limits.Min, limits.Max);

    /// <summary>The corners: around the near side, then around the far one.</summary>
    public static void GetBoundsPoints(Bounds bounds, List<Vector3> points)
    {
        var (min, max) = (bounds.Min, bounds.Max);
        points.Clear();
        foreach (float z in (ReadOnlySpan<float>)[min.Z, max.Z])
            points.AddRange([new(min.X, min.Y, z), new(min.X, max.Y, z), new(max.X, max.Y, z), new(max.X, min.Y, z)]);
    }

    /// <summary>The upright box around a box that moved and turned with the object.</summary>
    public static Bounds TransformBounds(Bounds bounds, SceneObject transform)
    {
        GetBoundsPoints(bounds, _boundsCache);
        for (int i = 0; i < _boundsCache.Count; i++)
            _boundsCache[i] = Vector3.Transform(_boundsCache[i], transform.ToWorld);
        return GetBounds(_boundsCache);
    }

    /// <summary>Six planes that look into the box: z, x, y through the smallest corner, then the same through the largest.</summary>
    public static void CalcPlanes(Bounds bounds, Plane[] planes)
    {
        Vector3[] normals = [Vector3.UnitZ, Vector3.UnitX, Vector3.UnitY];
        for (int i = 0; i < normals.Length; i++)
        {
            planes[i] = new Plane(normals[i], -Vector3.Dot(normals[i], bounds.Min));
            planes[i + normals.Length] = new Plane(-normals[i], Vector3.Dot(normals[i], bounds.Max));
        }
    }
}
