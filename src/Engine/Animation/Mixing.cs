namespace Engine;

/// <summary>What lies between two values. Whatever has nothing between stays the first until the second is reached.</summary>
internal static class Mixing<T>
{
    private static readonly Func<T, T, float, T>? s_mix = Find() as Func<T, T, float, T>;

    public static T Between(T a, T b, float share) => s_mix != null ? s_mix(a, b, share) : share < 1 ? a : b;

    private static Delegate? Find()
    {
        if (typeof(T) == typeof(float))
            return (Func<float, float, float, float>)Calc.Mix;
        if (typeof(T) == typeof(int))
            return (int a, int b, float share) => (int)MathF.Round(Calc.Mix(a, b, share));
        if (typeof(T) == typeof(Vector2))
            return (Func<Vector2, Vector2, float, Vector2>)Vector2.Lerp;
        if (typeof(T) == typeof(Vector3))
            return (Vector3 a, Vector3 b, float share) => a + (b - a) * share;
        return typeof(T) == typeof(Color) ? (Func<Color, Color, float, Color>)Color.Mix : null;
    }
}
