using QuarnGeometry;
using QuarnGeometry.Core;

namespace RodIroze.Games.StarsFigures;

/// <summary>A curve to move along. Its points are places in the world, wherever its object stands.</summary>
public sealed class SplinePath
{
    private readonly QuarnSplineGeometry _path = new();
    private readonly List<Vector3> _vertices = [];

    public SplinePath(QuarnSpline spline)
    {
        spline.CopyTo(_path);
        _path.GetDrawVertices(_vertices, _path.detail);
        for (int i = 1; i < _vertices.Count; i++)
            TotalLength += Vector3.Distance(_vertices[i - 1], _vertices[i]);
    }

    public float TotalLength { get; }

    /// <summary>From 0 to 1, an equal share for each piece between two points, however long it is.</summary>
    public QuarnSplinePointInfo GetPosition(float u) => _path.GetPointInfo(u);
}
