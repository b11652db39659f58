using QuarnGeometry.Core;

namespace QuarnGeometry;

/// <summary>The same, as wide at each point as the spline is there.</summary>
public sealed class QuarnSplineMeshLegacy : QuarnSplineMesh
{
    protected override void GetBorder(QuarnSplineGeometry line, List<Vector3> border, float offset) =>
        line.GetDrawOffsetVertices(border, upVector, offset, line.detail);
}
