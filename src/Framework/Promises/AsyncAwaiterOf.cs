namespace Quarn.Core.Asyncs;

/// <summary>An awaiter that is completed by hand. Whoever waits goes on with the next pump, and also when its flow was terminated.</summary>
public class AsyncAwaiter<T> : IAsyncAwaiter<T>, ITerminatePromiseListener
{
    private Action? _continuation;
    private T _result = default!;

    public virtual bool IsCompleted { get; private set; }

    public AsyncAwaiter<T> GetAwaiter() => this;

    public virtual T GetResult() => _result;

    public virtual void OnCompleted(Action continuation) => _continuation += continuation;

    public virtual void OnTerminatePromise() { }

    public void Complete(T value)
    {
        if (IsCompleted)
            throw new InvalidOperationException("AsyncAwaiter already completed.");
        _result = value;
        IsCompleted = true;
        if (_continuation != null)
            PromiseSynchronizationContext.Current.Post(static goOn => ((Action)goOn!)(), _continuation);
    }
}
