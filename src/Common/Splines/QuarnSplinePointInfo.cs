namespace QuarnGeometry.Core;

/// <summary>A place on a curve, and where the curve heads there.</summary>
public readonly record struct QuarnSplinePointInfo(Vector3 position, Vector3 tangent)
{
    public static float Distance(QuarnSplinePointInfo a, QuarnSplinePointInfo b) => Vector3.Distance(a.position, b.position);

    public static QuarnSplinePointInfo Lerp(QuarnSplinePointInfo a, QuarnSplinePointInfo b, float u)
    {
        u = Math.Clamp(u, 0, 1);
        return new(Vector3.Lerp(a.position, b.position, u), Vector3.Lerp(a.tangent, b.tangent, u));
    }
}
