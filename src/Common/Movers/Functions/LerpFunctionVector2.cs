namespace Utils.Movers.Core.LerpMove;

public class LerpFunctionVector2 : ILerpFunction<Vector2>
{
    public static readonly LerpFunctionVector2 instance = new();

    public Vector2 Lerp(Vector2 a, Vector2 b, float t) => Vector2.Lerp(a, b, Math.Clamp(t, 0, 1));

    public bool IsEqual(Vector2 a, Vector2 b, float e) => Vector2.Distance(a, b) < e;
}
