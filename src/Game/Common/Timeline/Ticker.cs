namespace Utils.Timeline;

public delegate void TickerEvent(Ticker sender, TickerEventArgs args);

public class TickerEventArgs;

/// <summary>A time-out that its owner steps.</summary>
public class Ticker
{
    private readonly TickerEventArgs _tickerEventArgs = new();
    private float _time = -1;

    public float timeout = 1;
    public bool enabled = true;

    public event TickerEvent? onTick;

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
        onTick?.Invoke(this, _tickerEventArgs);
    }

    public void Cancel()
    {
        started = false;
        complete = false;
    }
}
