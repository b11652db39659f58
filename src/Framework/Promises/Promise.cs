using System.Runtime.CompilerServices;

namespace Quarn.Core.Asyncs;

/// <summary>What every asynchronous method returns: await it, give it a token to end it by, or let it run with Forget.</summary>
[AsyncMethodBuilder(typeof(PromiseMethodBuilder))]
public sealed class Promise : PromiseAwaiter, IAsyncAwaiter
{
    /// <summary>Raised at every end, before whoever waits goes on.</summary>
    public event Action<Promise>? finish;

    /// <summary>A finished one, for whoever has nothing to do.</summary>
    public static Promise Completed
    {
        get
        {
            var promise = new Promise();
            promise.SetResult();
            return promise;
        }
    }

    /// <summary>Completes in the next pump of posted work: a frame later.</summary>
    public static Promise Yield()
    {
        var promise = new Promise();
        PromiseSynchronizationContext.Current.Post(static it => ((Promise)it!).SetResult(), promise);
        return promise;
    }

    /// <summary>Starts a flow that these tokens end, also while it hasn't come to its first wait.</summary>
    public static Promise Start(Func<Promise> flow, params ReadOnlySpan<PromiseCancellationToken?> tokens)
    {
        // Takes its place until it is there.
        var beginning = new Promise().WithTokens(tokens);
        Promise promise;
        try
        {
            promise = flow();
        }
        finally
        {
            beginning.SetResult();
        }
        if (beginning.IsTerminated && !promise.IsCompleted)
            promise.Terminate();
        return promise.WithTokens(tokens);
    }

    public Promise GetAwaiter() => this;

    public void GetResult() => ThrowError();

    public void SetResult()
    {
        if (!IsTerminated)
            Complete();
    }

    /// <summary>The token's Cancel terminates this promise.</summary>
    public Promise WithToken(PromiseCancellationToken? token)
    {
        Attach(token);
        return this;
    }

    public Promise WithTerminate(Action callback)
    {
        terminate += callback;
        return this;
    }

    private Promise WithTokens(ReadOnlySpan<PromiseCancellationToken?> tokens)
    {
        foreach (var token in tokens)
            Attach(token);
        return this;
    }

    private protected override void ReportFinish() => finish?.Invoke(this);
}
