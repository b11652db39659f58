namespace CoreUtils.Core;

/// <summary>The clock of the rewards. Developers can turn it by whole days.</summary>
public class IndependentTimeHelper
{
    public static readonly IndependentTimeHelper Default = new();

    /// <summary>Days; forgotten when the program ends.</summary>
    public int timeCheckOffset { get; private set; }

    public IndependentTime GetIndependentTime() => new()
    {
        ticks = Environment.TickCount,
        timeTicks = DateTime.Now.AddDays(timeCheckOffset).Ticks,
    };

    /// <summary>Whether a is at least so many calendar days after b.</summary>
    public bool IsEllapsedDays(IndependentTime a, IndependentTime b, int days) => (a.time.Date - b.time.Date).Days >= days;

    public bool IsEllapsedDaysLegacy(IndependentTime? a, IndependentTime? b, int days) => a == null || b == null || IsEllapsedDays(a, b, days);

    /// <summary>Milliseconds.</summary>
    public int CalcTicks(TimeSpan span) => (int)(span.Ticks / TimeSpan.TicksPerMillisecond);

    public void DebugNextDay() => timeCheckOffset++;

    public void DebugPrevDay() => timeCheckOffset--;
}
