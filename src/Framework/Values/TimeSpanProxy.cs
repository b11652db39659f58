namespace Quarn.Core;

/// <summary>A duration that goes into saves as one number.</summary>
public struct TimeSpanProxy(TimeSpan duration)
{
    [Saved] private long _value = duration.Ticks;

    public readonly bool isEmpty => _value == 0;

    public TimeSpan value
    {
        readonly get => new(_value);
        set => _value = value.Ticks;
    }
}
