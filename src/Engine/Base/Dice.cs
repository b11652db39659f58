/*
 * Draws random values from one shared generator, so each draw shifts what later callers get. Noise
 * stands apart: it hashes grid corners, and neither the seed nor earlier draws change it.
 */
namespace Engine;

/// <summary>The one generator of chance. With the same seed everything happens again.</summary>
public static class Dice
{
    private static Random s_random = new();
    private static int s_seed;

    public static int Seed
    {
        get => s_seed;
        set
        {
            s_seed = value;
            // Starts the sequence over, even when the seed is the same as before.
            s_random = new Random(value);
        }
    }

    /// <summary>May give both ends.</summary>
    public static float Float(float min, float max) => min + (max - min) * (s_random.Next(1 << 24) / (float)((1 << 24) - 1));

    /// <summary>Never gives the end.</summary>
    public static int Int(int min, int end) => min >= end ? min : s_random.Next(min, end);

    public static Vector2 InCircle()
    {
        var (sin, cos) = MathF.SinCos(Float(0, MathF.Tau));
        // Area grows with the square of the radius; without the root, points would crowd at the
        // centre.
        return new Vector2(cos, sin) * MathF.Sqrt(Float(0, 1));
    }

    /// <summary>Changes smoothly with the place, 0 to 1; the same at every start.</summary>
    public static float Noise(float x, float y)
    {
        // At whole coordinates u and v are 0, so the result is exactly 0.5.
        float left = MathF.Floor(x), low = MathF.Floor(y), u = x - left, v = y - low;
        float bottom = Calc.Mix(Slope(left, low, u, v), Slope(left + 1, low, u - 1, v), Fade(u));
        float top = Calc.Mix(Slope(left, low + 1, u, v - 1), Slope(left + 1, low + 1, u - 1, v - 1), Fade(u));
        return Math.Clamp(0.5f + 0.7f * Calc.Mix(bottom, top, Fade(v)), 0, 1);
    }

    /// <summary>
    /// Flat at 0 and 1, so neighbouring cells join without a crease.
    /// </summary>
    private static float Fade(float t) => t * t * t * (t * (t * 6 - 15) + 10);

    private static float Slope(float column, float row, float x, float y)
    {
        // Goes through int because negative columns must wrap in a defined way.
        uint hash = unchecked((uint)(int)column * 0x9E3779B1u ^ (uint)(int)row * 0x85EBCA77u);
        hash = unchecked((hash ^ hash >> 15) * 0x2C1B3C6Du);
        var (sin, cos) = MathF.SinCos((hash >> 8) * (MathF.Tau / (1 << 24)));
        return cos * x + sin * y;
    }
}
