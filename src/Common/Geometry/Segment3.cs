namespace Utils;

/// <summary>Two points in space, and what lies between.</summary>
public struct Segment3(Vector3 a, Vector3 b)
{
    public Vector3 p0 = a;
    public Vector3 p1 = b;

    /// <summary>The first unit of the ray.</summary>
    public Segment3(Ray ray) : this(ray.Origin, ray.Origin + Calc.Normal(ray.Direction)) { }

    public static Segment3 operator +(Segment3 a, Segment3 b) => new(a.p0 + b.p0, a.p1 + b.p1);

    public static Segment3 operator -(Segment3 a, Segment3 b) => new(a.p0 - b.p0, a.p1 - b.p1);

    public static Segment3 Lerp(Segment3 a, Segment3 b, float t)
    {
        t = Math.Clamp(t, 0, 1);
        return new(Vector3.Lerp(a.p0, b.p0, t), Vector3.Lerp(a.p1, b.p1, t));
    }

    public static bool IsEqual(Segment3 a, Segment3 b, float e) => Vector3.Distance(a.p0, b.p0) < e && Vector3.Distance(a.p1, b.p1) < e;

    public readonly Ray ToRay() => new(p0, Calc.Normal(p1 - p0));

    /// <summary>Seen from the front.</summary>
    public readonly float Distance2(Vector2 pt) => Vector2.Distance(Flat(Proj2(pt)), pt);

    /// <summary>The point that is nearest seen from the front, with its depth.</summary>
    public readonly Vector3 Proj2(Vector2 pt)
    {
        var way = Flat(p1 - p0);
        float length = way.LengthSquared();
        float t = length < float.Epsilon ? 0.5f : Vector2.Dot(pt - Flat(p0), way) / length;
        return Vector3.Lerp(p0, p1, Math.Clamp(t, 0, 1));
    }

    private static Vector2 Flat(Vector3 v) => new(v.X, v.Y);
}
