namespace QuarnStates.Signals;

public delegate void QuarnSignalEvent(object sender, QuarnSignalEventArgs e);

/// <summary>Filled anew for each signal.</summary>
public class QuarnSignalEventArgs
{
    public QuarnSignal signal = null!;
}

/// <summary>Tells signals to the whole scene.</summary>
public class QuarnSignalsRouter : Component
{
    private readonly QuarnSignalEventArgs _quarnSignalEventArgs = new();

    public event QuarnSignalEvent? onSignal;

    public void ReportSignal(object sender, QuarnSignal signal)
    {
        _quarnSignalEventArgs.signal = signal;
        onSignal?.Invoke(sender, _quarnSignalEventArgs);
    }
}

/// <summary>Tells signals, or waits for some.</summary>
public interface IQuarnSignalsRouterInject
{
    void Inject(QuarnSignalsRouter router);
}

/// <summary>Begins to listen, when all know the router.</summary>
public interface IQuarnSignalsInit
{
    void InitSignals();
}
