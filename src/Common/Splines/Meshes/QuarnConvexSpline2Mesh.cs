using Utils.Meshes;

namespace QuarnGeometry;

/// <summary>Fills a spline without hollows.</summary>
public sealed class QuarnConvexSpline2Mesh : OutlineMeshBase
{
    /// <summary>A point in the middle, from which all triangles go out.</summary>
    [FromScene] public bool addCenter = true;

    public override void BuildMesh(Mesh mesh)
    {
        var points = GetOutline();
        // Without a middle the first point is the one from which all triangles go out.
        mesh.Triangles = addCenter ? MeshIndexer.Fan(0, points.Count) : [.. MeshIndexer.Fan(0, Math.Max(points.Count - 1, 0)).SkipLast(3)];
        if (addCenter)
            points.Insert(0, Vector3.Zero);
        mesh.Points = [.. points];
    }
}
