namespace Velko;

public static class Mathl
{
    /// <summary>From one direction to the other with y up; also when both are in line.</summary>
    public static bool IsClockWise(Vector2 center, Vector2 orientationVector, Vector2 currentVector)
    {
        Vector2 a = orientationVector - center, b = currentVector - center;
        return a.X * b.Y - a.Y * b.X <= 0;
    }

    public static float Map(float value, float fromA, float toA, float fromB, float toB) => MapOne(value, fromA, toA) * (toB - fromB) + fromB;

    public static float MapOne(float value, float fromA, float toA) => (value - fromA) / (toA - fromA);

    /// <summary>Halves go to the even multiple.</summary>
    public static float RoundToMultiple(float value, float multiple) => MathF.Round(value / multiple) * multiple;
}
