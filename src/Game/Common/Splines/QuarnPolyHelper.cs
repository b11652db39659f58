using QuarnGeometry.Core;

namespace QuarnGeometry;

/// <summary>Whether a point lies within an outline of curves, which need no order.</summary>
public static class QuarnPolyHelper
{
    private const float SameCrossing = 0.00001f;

    /// <summary>Seen from above.</summary>
    public static bool IsPointInside(BezierCurve[] curves, Vector3 position) =>
        IsInside(curves, position, (curve, found) => curve.CrossZ(position.Z, found, SameCrossing));

    /// <summary>Seen from the front.</summary>
    public static bool IsPointInsideY(BezierCurve[] curves, Vector3 position) =>
        IsInside(curves, position, (curve, found) => curve.CrossY(position.Y, found, SameCrossing));

    public static int Comparison(Vector3 a, Vector3 b) => a.X.CompareTo(b.X);

    // On a line through the position every second stretch between two crossings is inside.
    private static bool IsInside(BezierCurve[] curves, Vector3 position, Action<BezierCurve, List<float>> cross)
    {
        var hits = new List<Vector3>();
        var found = new List<float>();
        foreach (var curve in curves)
        {
            cross(curve, found);
            foreach (float u in found)
                if (u is >= 0 and <= 1)
                    hits.Add(curve.Position(u));
        }
        hits.Sort(Comparison);
        for (int i = 0; i + 1 < hits.Count; i++)
            if (hits[i].X <= position.X && position.X <= hits[i + 1].X)
                return i % 2 == 0;
        return false;
    }
}
