using Quarn.Core.Asyncs;

namespace Velko.Asyncs;

/// <summary>For <c>await chain</c>. When the last flow that waits is terminated, so is what it waits for.</summary>
public sealed class AsyncStateAwaiter : AsyncAwaiter
{
    private AsyncState? _state;

    public AsyncStateAwaiter(AsyncState state)
    {
        if (state.IsReported)
        {
            Complete();
            return;
        }
        _state = state;
        state.Waiters++;
        state.onComplete += Complete;
        state.onTerminate += Complete;
    }

    public override void OnTerminatePromise()
    {
        var state = _state;
        // First, or the flow would go on when the chain reports its end.
        Completed();
        if (state is { Waiters: 0 })
            state.Terminate();
    }

    protected override void Completed()
    {
        if (_state == null)
            return;
        _state.Waiters--;
        _state.onComplete -= Complete;
        _state.onTerminate -= Complete;
        _state = null;
    }
}
