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
