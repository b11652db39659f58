namespace Engine;

/// <summary>Meshes as bodies know them: in bulging parts, flat ones thickened.</summary>
internal static class MeshParts
{
    /// <summary>One part for each triangle, or one around all points.</summary>
    public static IEnumerable<List<Vector3>> Of(Mesh mesh, bool isHollow, float depth)
    {
        bool isFlat = mesh.Bounds.Size.Z < 1e-4f;
        if (!isHollow)
        {
            yield return Thickened(mesh.Points, isFlat ? depth : 0);
            yield break;
        }
        for (int i = 0; i + 2 < mesh.Triangles.Length; i += 3)
            yield return Thickened([mesh.Points[mesh.Triangles[i]], mesh.Points[mesh.Triangles[i + 1]], mesh.Points[mesh.Triangles[i + 2]]], isFlat ? depth : 0);
    }

    /// <summary>The place on the texture of the triangle that lies before or behind a point.</summary>
    public static Vector2 Uv(Mesh mesh, Vector3 point)
    {
        var best = (Miss: float.MaxValue, Uv: Vector2.Zero);
        for (int i = 0; i + 2 < mesh.Triangles.Length; i += 3)
        {
            int a = mesh.Triangles[i], b = mesh.Triangles[i + 1], c = mesh.Triangles[i + 2];
            Vector3 along = mesh.Points[b] - mesh.Points[a], across = mesh.Points[c] - mesh.Points[a], way = point - mesh.Points[a];
            float aa = Vector3.Dot(along, along), ac = Vector3.Dot(along, across), cc = Vector3.Dot(across, across);
            float area = aa * cc - ac * ac, wayA = Vector3.Dot(way, along), wayC = Vector3.Dot(way, across);
            if (area < 1e-12f)
                continue;
            float v = (cc * wayA - ac * wayC) / area, w = (aa * wayC - ac * wayA) / area;
            var foot = mesh.Points[a] + along * v + across * w;
            // Outside a triangle by so much, or above it.
            float miss = MathF.Max(0, MathF.Max(MathF.Max(-v, -w), v + w - 1)) + Vector3.Distance(foot, point);
            if (miss < best.Miss)
                best = (miss, mesh.Uv[a] * (1 - v - w) + mesh.Uv[b] * v + mesh.Uv[c] * w);
        }
        return best.Uv;
    }

    private static List<Vector3> Thickened(ReadOnlySpan<Vector3> points, float depth)
    {
        var all = new List<Vector3>(points.Length * 2);
        foreach (var point in points)
        {
            all.Add(point - new Vector3(0, 0, depth / 2));
            if (depth > 0)
                all.Add(point + new Vector3(0, 0, depth / 2));
        }
        return all;
    }
}
