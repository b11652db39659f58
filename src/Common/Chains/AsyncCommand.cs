namespace Velko.Asyncs.Internal;

/// <summary>Something a chain does: a function that starts it and gives what to wait for.</summary>
internal sealed class AsyncCommand(Func<AsyncState?> start, CommandAttributes attributes = CommandAttributes.None)
{
    public AsyncState? state { get; private set; }

    public void Start()
    {
        state = start() ?? Planner.Empty();
        state.Waiters++;
        state.Start();
    }

    public void Terminate() => state?.Terminate();

    /// <summary>The chain ended before it came here.</summary>
    public void ReportChainTerminated()
    {
        if (attributes.HasFlag(CommandAttributes.InvokeOnTerminate))
            Guard.Run(() => start());
    }
}
