using QuarnGeometry;
using QuarnGeometry.Core;

namespace RodIroze.Games.Hide;

/// <summary>A curve to fly along. Its points are places in the world, wherever its object stands.</summary>
public sealed class SplinePath
{
    private readonly QuarnSplineGeometry _path = new();
    private readonly List<Vector3> _vertices = [];

    public SplinePath(QuarnSpline spline)
    {
        Name = spline.Object.Name;
        spline.CopyTo(_path);
        _path.GetDrawVertices(_vertices, _path.detail);
        for (int i = 1; i < _vertices.Count; i++)
            TotalLength += Vector3.Distance(_vertices[i - 1], _vertices[i]);
    }

    public string Name { get; }

    public float TotalLength { get; }

    public QuarnSplinePointInfo GetPosition(float u) => _path.GetPointInfo(u);
}
