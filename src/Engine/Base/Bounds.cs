/*
 * Keeps an axis-aligned box as centre and full size; With goes through the corners and back, so a
 * point already inside changes nothing beyond rounding.
 */
namespace Engine;

public record struct Bounds(Vector3 Center, Vector3 Size)
{
    public readonly Vector3 Min => Center - Size / 2;

    public readonly Vector3 Max => Center + Size / 2;

    public readonly bool Contains(Vector3 point)
    {
        // Doubling the distance spares halving Size. Borders count as inside.
        var away = Vector3.Abs(point - Center) * 2;
        return away.X <= Size.X && away.Y <= Size.Y && away.Z <= Size.Z;
    }

    /// <summary>Grown so far that the point is inside.</summary>
    public readonly Bounds With(Vector3 point)
    {
        Vector3 min = Vector3.Min(Min, point), max = Vector3.Max(Max, point);
        return new Bounds((min + max) / 2, max - min);
    }
}
