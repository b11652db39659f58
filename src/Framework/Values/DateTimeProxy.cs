namespace Quarn.Core;

/// <summary>A date that goes into saves as one number.</summary>
public struct DateTimeProxy(DateTime date)
{
    [Saved] private long _value = date.ToBinary();

    public readonly bool isEmpty => _value == 0;

    public DateTime value
    {
        readonly get => DateTime.FromBinary(_value);
        set => _value = value.ToBinary();
    }
}
