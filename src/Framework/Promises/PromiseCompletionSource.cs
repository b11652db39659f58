namespace Quarn.Core.Asyncs;

/// <summary>A promise that is completed from outside: by a tap, a closed dialog, a callback.</summary>
public class PromiseCompletionSource
{
    /// <summary>Nobody waits any more.</summary>
    public event Action? terminate
    {
        add => promise.terminate += value;
        remove => promise.terminate -= value;
    }

    public Promise promise { get; } = new();

    /// <summary>Completes a stored wait exactly once. The field is empty before whoever waits goes on, and may be filled again there.</summary>
    public static void SafeCompleteAndNull(ref PromiseCompletionSource? completion)
    {
        var source = completion;
        completion = null;
        source?.SetResult();
    }

    /// <inheritdoc cref="SafeCompleteAndNull(ref PromiseCompletionSource?)"/>
    public static void SafeCompleteAndNull<T>(ref PromiseCompletionSource<T>? completion, T result)
    {
        var source = completion;
        completion = null;
        source?.SetResult(result);
    }

    public void SetResult() => promise.SetResult();
}
