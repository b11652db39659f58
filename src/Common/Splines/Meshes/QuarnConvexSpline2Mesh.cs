namespace QuarnGeometry;

/// <summary>Fills a spline without hollows.</summary>
public sealed class QuarnConvexSpline2Mesh : OutlineMeshBase
{
    /// <summary>A point in the middle, from which all triangles go out.</summary>
    [FromScene] public bool addCenter = true;

    public override void BuildMesh(Mesh mesh)
    {
        var points = GetOutline();
        if (addCenter)
            points.Insert(0, Vector3.Zero);
        var triangles = Enumerable.Range(1, Math.Max(points.Count - 2, 0)).SelectMany(i => new[] { 0, i, i + 1 });
        mesh.Points = [.. points];
        mesh.Triangles = addCenter && points.Count > 2 ? [.. triangles, 0, points.Count - 1, 1] : [.. triangles];
    }
}
