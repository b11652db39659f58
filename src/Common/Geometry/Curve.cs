namespace Utils.Geometry;

/// <summary>Points and directions on curves, from 0 at the start to 1 at the end.</summary>
public static class Curve
{
    public static float Conic(float p0, float p1, float p2, float u) => Conic(new Vector3(p0), new Vector3(p1), new Vector3(p2), u).X;

    public static Vector2 Conic(Vector2 p0, Vector2 p1, Vector2 p2, float u)
    {
        u = Math.Clamp(u, 0, 1);
        return Vector2.Lerp(Vector2.Lerp(p0, p1, u), Vector2.Lerp(p1, p2, u), u);
    }

    public static Vector3 Conic(Vector3 p0, Vector3 p1, Vector3 p2, float u)
    {
        u = Math.Clamp(u, 0, 1);
        return Vector3.Lerp(Vector3.Lerp(p0, p1, u), Vector3.Lerp(p1, p2, u), u);
    }

    /// <summary>Half of the derivative.</summary>
    public static Vector3 ConicTangent(Vector3 p0, Vector3 p1, Vector3 p2, float u)
    {
        u = Math.Clamp(u, 0, 1);
        return Vector3.Lerp(p1, p2, u) - Vector3.Lerp(p0, p1, u);
    }

    public static Vector2 Cubic(Vector2 p0, Vector2 p1, Vector2 p2, Vector2 p3, float u) =>
        Vector2.Lerp(Conic(p0, p1, p2, u), Conic(p1, p2, p3, u), Math.Clamp(u, 0, 1));

    public static Vector3 Cubic(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, float u) =>
        Vector3.Lerp(Conic(p0, p1, p2, u), Conic(p1, p2, p3, u), Math.Clamp(u, 0, 1));

    /// <summary>A third of the derivative.</summary>
    public static Vector3 CubicTangent(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, float u) =>
        Conic(p1, p2, p3, u) - Conic(p0, p1, p2, u);

    /// <summary>From p2 to p3, with the directions that p1 and p4 give it. `w` is how far it swings out; 0.5 is usual.</summary>
    public static float Spline(float p1, float p2, float p3, float p4, float u, float w) =>
        Spline(new Vector3(p1), new Vector3(p2), new Vector3(p3), new Vector3(p4), u, w).X;

    public static Vector3 Spline(Vector3 p1, Vector3 p2, Vector3 p3, Vector3 p4, float u, float w)
    {
        float u2 = u * u, u3 = u2 * u;
        return p1 * (-w * u + 2 * w * u2 - w * u3)
            + p2 * (1 + (w - 3) * u2 + (2 - w) * u3)
            + p3 * (w * u + (3 - 2 * w) * u2 + (w - 2) * u3)
            + p4 * (-w * u2 + w * u3);
    }
}
