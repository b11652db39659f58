namespace CoreUtils.Core;

/// <summary>A moment as rewards remember it. Its fields are saved.</summary>
public class IndependentTime
{
    /// <summary>Milliseconds since the device was switched on.</summary>
    public int ticks;
    public long timeTicks;

    public DateTime time => new(Math.Clamp(timeTicks, 0, DateTime.MaxValue.Ticks));

    public bool isEmpty => ticks == 0 && timeTicks == 0;
}
