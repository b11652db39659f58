namespace Utils.Movers.Core.LerpMove;

public interface ILerpFunction<T>
{
    /// <summary>The share t of the way from a to b; t counts as 0 to 1.</summary>
    T Lerp(T a, T b, float t);

    bool IsEqual(T a, T b, float e);
}
