using Utils.Meshes;

namespace QuarnGeometry;

/// <summary>A band inside a spline, round a hole in the middle.</summary>
public sealed class QuarnConvexSpline2RingMesh : OutlineMeshBase
{
    /// <summary>Of the hole.</summary>
    [FromScene] public float innerR = 1;

    /// <summary>How often the picture comes on the way round.</summary>
    [FromScene] public float uScale = 1;

    public override void BuildMesh(Mesh mesh)
    {
        var outline = GetOutline();
        outline.AddRange(outline.Take(1).ToArray());
        mesh.Points = [.. outline.SelectMany(point => new[] { Calc.Normal(point) * innerR, point })];
        mesh.Uv = [.. outline.SelectMany((_, i) => new Vector2[] { new(uScale * i / (outline.Count - 1), 0), new(uScale * i / (outline.Count - 1), 1) })];
        mesh.Triangles = MeshIndexer.Grid(outline.Count, 2);
    }
}
