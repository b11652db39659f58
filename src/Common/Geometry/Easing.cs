namespace Utils.Geometry;

public static class Easing
{
    /// <summary>0 until `limit`, then rising to 1.</summary>
    public static float LimitMin(float limit, float u) => Math.Clamp((u - limit) / (1 - limit), 0, 1);

    /// <summary>Rising to 1 at `limit`, where it stays.</summary>
    public static float LimitMax(float limit, float u) => Math.Clamp(u / limit, 0, 1);

    public static float QuadIn(float u) => u * u;

    public static float QuadOut(float u) => 1 - QuadIn(1 - u);

    public static float CubicIn(float u) => u * u * u;

    public static float CubicOut(float u) => 1 - CubicIn(1 - u);
}
