namespace Utils.Movers.Core.LerpMove;

public static class LerpFunctionFactory
{
    private static readonly object[] s_functions =
    [
        LerpFunctionFloat.instance, LerpFunctionSegment3.instance, LerpFunctionRay.instance,
        LerpFunctionVector2.instance, LerpFunctionVector3.instance, LerpFunctionQuaternion.instance,
    ];

    public static ILerpFunction<T> GetLerpFunction<T>() => s_functions.OfType<ILerpFunction<T>>().FirstOrDefault()
        ?? throw new NotSupportedException($"type {typeof(T).Name} not supported in Lerp module");

    public static ILerpVelocityFunction<T, TV> GetLerpVelocityFunction<T, TV>() => s_functions.OfType<ILerpVelocityFunction<T, TV>>().FirstOrDefault()
        ?? throw new NotSupportedException($"type {typeof(T).Name} not supported in Lerp velocity module");
}
