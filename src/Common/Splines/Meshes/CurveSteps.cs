namespace QuarnGeometry.Core;

internal static class CurveSteps
{
    /// <summary>Places in even steps, each step a share of a curve. What is left of one at the end of a curve goes on in the next.</summary>
    public static IEnumerable<(int Curve, float U)> Steps(int curves, float offset, float step)
    {
        if (step <= 0)
            yield break;
        float u = offset;
        for (int curve = 0; curve < curves; curve++, u %= 1)
            for (; u < 1; u += step)
                yield return (curve, u);
    }
}
