using QuarnGeometry.Core;
using Utils.Meshes;

namespace QuarnGeometry;

/// <summary>The surface between two splines.</summary>
public sealed class Quarn2SplineMesh : SplineMeshBase
{
    [FromScene] public QuarnSpline leftSpline;
    [FromScene] public QuarnSpline rightSpline;
    [FromScene] public int widthSegments = 2;
    [FromScene] public int lengthSegments = 10;

    public override void BuildMesh(Mesh mesh)
    {
        var (left, right) = (Measure(leftSpline), Measure(rightSpline));
        int columns = widthSegments + 1;
        var uv = Enumerable.Range(0, (lengthSegments + 1) * columns).Select(i => new Vector2((float)(i / columns) / lengthSegments, (float)(i % columns) / widthSegments)).ToArray();
        mesh.Points = [.. uv.Select(at => ToLocal(Vector3.Lerp(right.GetPoint(at.X * right.length), left.GetPoint(at.X * left.length), at.Y)))];
        (mesh.Uv, mesh.Triangles) = (uv, MeshIndexer.Grid(lengthSegments + 1, columns));
    }

    private static PolyLength<Vector3> Measure(QuarnSpline spline)
    {
        var line = new QuarnSplineGeometry();
        var points = new List<Vector3>();
        spline.CopyToWorld(line);
        line.GetDrawVertices(points, spline.detail);
        return new PolyLength<Vector3>(points, Vector3.Distance, Vector3.Lerp);
    }
}
