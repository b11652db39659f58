namespace QuarnGeometry.Core;

/// <summary>The point of some curves that is nearest to a position.</summary>
public struct BezierCurvesProjection
{
    public int index;
    public BezierCurve curve;
    public Vector3 projection;
    public float u;
    public float distance;

    public readonly Vector3 Tangent() => curve.Tangent(u);

    public readonly Vector3 Normal(Vector3 upVector) => curve.Normal(u, upVector);
}
