using System.Runtime.CompilerServices;

namespace Quarn.Core.Asyncs;

/// <summary>A promise with a result. A terminated one gives the default value.</summary>
[AsyncMethodBuilder(typeof(PromiseMethodBuilder<>))]
public sealed class Promise<T> : PromiseAwaiter, IAsyncAwaiter<T>
{
    private T _result = default!;

    public Promise<T> GetAwaiter() => this;

    public T GetResult()
    {
        ThrowError();
        return _result;
    }

    public void SetResult(T value)
    {
        if (IsTerminated)
            return;
        _result = value;
        Complete();
    }

    /// <summary>The token's Cancel terminates this promise.</summary>
    public Promise<T> WithToken(PromiseCancellationToken? token)
    {
        Attach(token);
        return this;
    }
}
