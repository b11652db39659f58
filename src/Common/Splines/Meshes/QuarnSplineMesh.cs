using QuarnGeometry.Core;
using Utils.Meshes;

namespace QuarnGeometry;

/// <summary>A road, a wall or a river: the same profile all along the spline beside it.</summary>
public class QuarnSplineMesh : SplineMeshBase
{
    /// <summary>From -1 at the right border to 1 at the left one, and how high.</summary>
    [FromScene] public Vector2[] profile = [new(-1, -1), new(-1, 1), new(1, 1), new(1, -1)];
    [FromScene] private QuarnSpline _spline;

    public override void BuildMesh(Mesh mesh)
    {
        var line = new QuarnSplineGeometry();
        _spline.CopyTo(line);
        List<Vector3> center = [], left = [], right = [];
        line.GetDrawVertices(center, _spline.detail);
        GetBorder(line, left, _spline.widthScale);
        GetBorder(line, right, -_spline.widthScale);
        var way = new PolyLength<Vector3>(center, Vector3.Distance, Vector3.Lerp);
        var points = new List<Vector3>();
        var uv = new List<Vector2>();
        for (int i = 0; i < center.Count; i++)
            for (int j = 0; j < profile.Length; j++)
            {
                var border = profile[j].X > 0 ? left[i] : right[i];
                points.Add(Vector3.Lerp(center[i], border, MathF.Min(MathF.Abs(profile[j].X), 1)) + upVector * profile[j].Y);
                uv.Add(new Vector2(way.GetLengthAt(i) * center.Count / way.length, j / (profile.Length - 1f)));
            }
        (mesh.Points, mesh.Uv, mesh.Triangles) = ([.. points], [.. uv], MeshIndexer.Grid(center.Count, profile.Length));
    }

    protected virtual void GetBorder(QuarnSplineGeometry line, List<Vector3> border, float offset) =>
        line.GetDrawStableOffsetVertices(border, upVector, offset, _spline.detail);
}
