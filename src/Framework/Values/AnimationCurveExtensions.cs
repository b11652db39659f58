namespace Quarn.EditorTools;

/// <summary>Slopes and areas of curves, for tools that tune them.</summary>
public static class AnimationCurveExtensions
{
    private const double delta = 1e-6;

    /// <summary>How steep it is at x. It is only looked at between xMin and xMax.</summary>
    public static float Differentiate(this Func<double, double> curve, double x, double xMin, double xMax)
    {
        double before = Math.Max(x - delta, xMin), after = Math.Min(x + delta, xMax);
        return (float)((curve(after) - curve(before)) / (after - before));
    }

    /// <summary>How steep it is at equal steps from 0 up to 1.</summary>
    public static float[] Derivative(this Func<double, double> curve, int resolution = 100) =>
        [.. Enumerable.Range(0, resolution).Select(i => curve.Differentiate(i / (double)resolution, 0, 1))];

    public static float Integrate(this Func<double, double> curve, double xStart = 0, double xEnd = 1, int sliceCount = 100)
    {
        double width = (xEnd - xStart) / sliceCount, sum = (curve(xStart) + curve(xEnd)) * 0.5;
        for (int i = 1; i < sliceCount; i++)
            sum += curve(xStart + width * i);
        return (float)(width * sum);
    }
}
