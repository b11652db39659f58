using System.Threading;

namespace Quarn.Core.Asyncs;

/// <summary>Where promises go on: on the main thread, at once or with the next pump.</summary>
public sealed class PromiseSynchronizationContext
{
    public static readonly PromiseSynchronizationContext Current = new();

    private static SynchronizationContext Context => SynchronizationContext.Current
        ?? throw new InvalidOperationException("Promises belong to the main thread; bring work back to it with Loop.Post.");

    public void Send(SendOrPostCallback callback, object? state) => Context.Send(callback, state);

    public void Post(SendOrPostCallback callback, object? state) => Context.Post(callback, state);
}
