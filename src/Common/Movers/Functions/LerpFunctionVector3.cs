namespace Utils.Movers.Core.LerpMove;

public class LerpFunctionVector3 : ILerpFunction<Vector3>
{
    public static readonly LerpFunctionVector3 instance = new();

    public Vector3 Lerp(Vector3 a, Vector3 b, float t) => Vector3.Lerp(a, b, Math.Clamp(t, 0, 1));

    public bool IsEqual(Vector3 a, Vector3 b, float e) => Vector3.Distance(a, b) < e;
}
