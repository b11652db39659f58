namespace Utils.Movers.Core.LerpMove;

public class LerpFunctionRay : ILerpFunction<Ray>
{
    public static readonly LerpFunctionRay instance = new();

    public Ray Lerp(Ray a, Ray b, float t) => RayHelper.Lerp(a, b, t);

    public bool IsEqual(Ray a, Ray b, float e) => RayHelper.IsEqual(a, b, e);
}
