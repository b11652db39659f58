namespace Utils.Movers.Core.LerpMove;

public class LerpFunctionFloat : ILerpFunction<float>
{
    public static readonly LerpFunctionFloat instance = new();

    public float Lerp(float a, float b, float t) => a + (b - a) * Math.Clamp(t, 0, 1);

    public bool IsEqual(float a, float b, float e) => MathF.Abs(a - b) < e;
}
