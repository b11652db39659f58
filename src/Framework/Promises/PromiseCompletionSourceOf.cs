namespace Quarn.Core.Asyncs;

/// <summary>A promise with a result that is completed from outside.</summary>
public sealed class PromiseCompletionSource<T>
{
    /// <summary>Nobody waits any more.</summary>
    public event Action? terminate
    {
        add => promise.terminate += value;
        remove => promise.terminate -= value;
    }

    public Promise<T> promise { get; } = new();

    public void SetResult(T value) => promise.SetResult(value);
}
