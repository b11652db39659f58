namespace Quarn.EditorTools;

/// <summary>Slopes and areas of curves, for tools that tune them.</summary>
public static class AnimationCurveExtensions
{
    // Much less, and what a curve is rounded by would count for more than its slope.
    private const float delta = 1e-3f;

    public static float Differentiate(this Ease curve, float x) => curve.Differentiate(x, 0, 1);

    /// <summary>How steep it is at x. It is only looked at between xMin and xMax.</summary>
    public static float Differentiate(this Ease curve, float x, float xMin, float xMax)
    {
        float before = MathF.Max(x - delta, xMin), after = MathF.Min(x + delta, xMax);
        return (curve.At(after) - curve.At(before)) / (after - before);
    }

    /// <summary>How steep it is at each place, as a curve of its own.</summary>
    /// <param name="smoothing">So far it may be off where that saves keys.</param>
    public static Ease Derivative(this Ease curve, int resolution = 100, float smoothing = 0.05f)
    {
        var slopes = Enumerable.Range(0, resolution).Select(i => (At: i / (float)resolution, Value: curve.Differentiate(i / (float)resolution))).ToArray();
        return new Ease(smoothing > 0 ? Simplify(slopes, smoothing) : slopes);
    }

    public static float Integrate(this Ease curve, float xStart = 0, float xEnd = 1, int sliceCount = 100)
    {
        float width = (xEnd - xStart) / sliceCount, sum = (curve.At(xStart) + curve.At(xEnd)) * 0.5f;
        for (int i = 1; i < sliceCount; i++)
            sum += curve.At(xStart + width * i);
        return width * sum;
    }

    /// <summary>Without the keys that lie nearly on the straight line between others.</summary>
    private static (float At, float Value)[] Simplify((float At, float Value)[] keys, float tolerance)
    {
        if (keys.Length < 3)
            return keys;
        var (from, to) = (keys[0], keys[^1]);
        int farthest = Enumerable.Range(0, keys.Length).MaxBy(Distance);
        return Distance(farthest) > tolerance ? [.. Simplify(keys[..(farthest + 1)], tolerance), .. Simplify(keys[farthest..], tolerance)[1..]] : [from, to];

        float Distance(int key) => MathF.Abs(keys[key].Value - Calc.Mix(from.Value, to.Value, (keys[key].At - from.At) / (to.At - from.At)));
    }
}
