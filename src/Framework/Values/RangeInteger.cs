namespace Quarn.Core;

public struct RangeInteger(int min, int max)
{
    public int min = min;
    public int max = max;

    public readonly int length => Math.Abs(max - min);

    /// <summary>Never gives max.</summary>
    public readonly int Random() => Dice.Int(min, max);

    public readonly int RandomInclusive() => Dice.Int(min, max + 1);

    public readonly int Clamp(int value) => value < min ? min : value > max ? max : value;

    public readonly bool IsInRange(int value) => min <= value && value <= max;
}
