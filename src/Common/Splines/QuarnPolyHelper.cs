using QuarnGeometry.Core;

namespace QuarnGeometry;

/// <summary>Whether a point lies within an outline of curves, which need no order.</summary>
public static class QuarnPolyHelper
{
    private const float SameCrossing = 0.00001f, Beside = 0.0001f;

    /// <summary>Seen from above.</summary>
    public static bool IsPointInside(BezierCurve[] curves, Vector3 position) =>
        IsInside(curves, position, Vector3.UnitZ * Beside, (curve, at, found) => curve.CrossZ(at.Z, found, SameCrossing));

    /// <summary>Seen from the front.</summary>
    public static bool IsPointInsideY(BezierCurve[] curves, Vector3 position) =>
        IsInside(curves, position, Vector3.UnitY * Beside, (curve, at, found) => curve.CrossY(at.Y, found, SameCrossing));

    public static int Comparison(Vector3 a, Vector3 b) => a.X.CompareTo(b.X);

    // On a line through the position every second stretch between two crossings is inside. At a corner both curves cross it,
    // though the outline does so once or not at all: then the lines right above and below tell.
    private static bool IsInside(BezierCurve[] curves, Vector3 position, Vector3 beside, Action<BezierCurve, Vector3, List<float>> cross)
    {
        var hits = new List<Vector3>();
        var found = new List<float>();
        foreach (var curve in curves)
        {
            cross(curve, position, found);
            found.RemoveAll(u => u is < 0 or > 1);
            if (beside != Vector3.Zero && found.Exists(u => u is < SameCrossing or > 1 - SameCrossing))
                return IsInside(curves, position + beside, Vector3.Zero, cross) || IsInside(curves, position - beside, Vector3.Zero, cross);
            foreach (float u in found)
                hits.Add(curve.Position(u));
        }
        hits.Sort(Comparison);
        for (int i = 0; i + 1 < hits.Count; i++)
            if (hits[i].X <= position.X && position.X <= hits[i + 1].X)
                return i % 2 == 0;
        return false;
    }
}
