namespace Engine;

/// <summary>Carries work from anywhere to the main thread.</summary>
internal sealed class MainThread : SynchronizationContext
{
    private readonly Lock _lock = new();
    private List<(SendOrPostCallback Work, object? State)> _queued = [], _running = [];
    private int _thread;

    public override void Post(SendOrPostCallback d, object? state)
    {
        lock (_lock)
            _queued.Add((d, state));
    }

    public override void Send(SendOrPostCallback d, object? state)
    {
        if (Environment.CurrentManagedThreadId == _thread)
            d(state);
        else
            SendFromElsewhere(d, state);
    }

    public override SynchronizationContext CreateCopy() => this;

    public void Claim()
    {
        _thread = Environment.CurrentManagedThreadId;
        SetSynchronizationContext(this);
        lock (_lock)
            _queued.Clear();
    }

    /// <summary>Runs only what was queued when the pump began: polls post themselves again and belong to the next frame.</summary>
    public void Pump()
    {
        lock (_lock)
            (_queued, _running) = (_running, _queued);
        for (int i = 0; i < _running.Count; i++)
        {
            var (work, state) = _running[i];
            try
            {
                work(state);
            }
            catch (Exception error)
            {
                Log.Error(error);
            }
        }
        _running.Clear();
    }

    // On its own, since the usual way would pay for what the lambda keeps.
    private void SendFromElsewhere(SendOrPostCallback d, object? state)
    {
        using var done = new ManualResetEventSlim();
        Exception? error = null;
        Post(_ =>
        {
            try
            {
                d(state);
            }
            catch (Exception thrown)
            {
                error = thrown;
            }
            done.Set();
        }, null);
        done.Wait();
        if (error != null)
            throw new InvalidOperationException("Work sent to the main thread failed", error);
    }
}
