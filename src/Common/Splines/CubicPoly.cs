namespace QuarnGeometry.Core;

/// <summary>a·u³ + b·u² + c·u + d</summary>
public readonly record struct CubicPoly(float a, float b, float c, float d)
{
    /// <summary>Below this share of the other terms the cubic one is rounding noise, and dividing by it gives nonsense.</summary>
    private const float LeastShare = 1e-4f;

    public static CubicPoly operator +(CubicPoly x, CubicPoly y) => new(x.a + y.a, x.b + y.b, x.c + y.c, x.d + y.d);

    public static CubicPoly operator -(CubicPoly x, CubicPoly y) => new(x.a - y.a, x.b - y.b, x.c - y.c, x.d - y.d);

    public CubicRoot Roots() => Math.Abs(a) <= LeastShare * Math.Max(Math.Abs(b), Math.Abs(c)) ? FlatRoots() : CubicRoots();

    private CubicRoot CubicRoots()
    {
        double A = b / (double)a, B = c / (double)a, C = d / (double)a;
        double q = (3 * B - A * A) / 9, r = (9 * A * B - 27 * C - 2 * A * A * A) / 54;
        double discriminant = q * q * q + r * r;
        if (discriminant >= 0)
        {
            double root = Math.Sqrt(discriminant), s = Math.Cbrt(r + root), t = Math.Cbrt(r - root);
            float pair = (float)(-A / 3 - (s + t) / 2);
            return new((float)(-A / 3 + s + t), pair, pair, (float)Math.Abs((s - t) * Math.Sqrt(3) / 2));
        }
        double angle = Math.Acos(r / Math.Sqrt(-q * q * q)), size = 2 * Math.Sqrt(-q);
        return new(Root(0), Root(1), Root(2), 0);

        float Root(int turn) => (float)(size * Math.Cos((angle + turn * Math.Tau) / 3) - A / 3);
    }

    // Of a parabola or a straight line, whose second root is infinite.
    private CubicRoot FlatRoots()
    {
        double half = -(c + Math.CopySign(Math.Sqrt((double)c * c - 4d * b * d), c)) / 2;
        float near = (float)(d / half), far = (float)(half / b);
        return new(near, far, far, 0);
    }
}
