namespace Quarn.Core;

/// <summary>Two ends to draw from or to go between. They may stand in either order.</summary>
public struct RangeFloat(float min, float max)
{
    public float min = min;
    public float max = max;

    public readonly float length => Math.Abs(max - min);

    public readonly float Lerp(float t) => min + Math.Clamp(t, 0, 1) * (max - min);

    /// <summary>Goes on beyond both ends.</summary>
    public readonly float ExtraLerp(float t) => min + t * (max - min);

    /// <summary>Where a value lies: 0 at min, 1 at max, and beyond.</summary>
    public readonly float UnLerp(float value) => (value - min) / (max - min);

    /// <summary>Both ends may come.</summary>
    public readonly float Random() => Dice.Float(min, max);

    public readonly float Clamp(float value) => value < min ? min : value > max ? max : value;

    public readonly bool IsInRange(float value) => min <= value && value <= max;
}
