namespace Utils.Movers.Core.LerpMove.Internal;

internal static class VelocityLimit
{
    public static Vector3 Apply(Vector3 velocity, float limit) => velocity.Length() > limit ? Calc.Normal(velocity) * limit : velocity;
}
