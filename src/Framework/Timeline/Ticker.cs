namespace Quarn.Core.Asyncs;

/// <summary>A countdown that its owner drives.</summary>
public sealed class Ticker
{
    private static readonly TickerEventArgs s_tickerEventArgs = new();
    private float _time = -1;

    /// <summary>Raised once after each start.</summary>
    public event TickerEvent? onTick;

    public float timeout { get; set; } = 1;

    public bool enabled { get; set; } = true;

    public bool started { get; private set; }

    public bool complete { get; private set; }

    public void StartTick()
    {
        _time = 0;
        started = true;
        complete = false;
    }

    public void UpdateTick(float dt)
    {
        if (!enabled || !started)
            return;
        _time += dt;
        if (_time <= timeout)
            return;
        started = false;
        complete = true;
        onTick?.Invoke(this, s_tickerEventArgs);
    }

    public void Cancel() => started = complete = false;
}
