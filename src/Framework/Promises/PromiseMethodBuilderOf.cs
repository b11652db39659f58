/*
 * Ties an async method with a result to its Promise<T>, which carries the value or error from the
 * method's end to whoever awaits it.
 */
using System.Runtime.CompilerServices;

namespace Quarn.Core.Asyncs;

/// <summary>The same for methods that return a Promise with a result.</summary>
public readonly struct PromiseMethodBuilder<T>
{
    private PromiseMethodBuilder(Promise<T> promise) => Task = promise;

    public Promise<T> Task { get; }

    public static PromiseMethodBuilder<T> Create() => new(new Promise<T>());

    /// <summary>
    /// Runs on the caller's stack, so a method that never has to wait has completed its promise
    /// before the caller receives it.
    /// </summary>
    public void Start<TMethod>(ref TMethod method) where TMethod : IAsyncStateMachine => method.MoveNext();

    public void AwaitOnCompleted<TAwaiter, TMethod>(ref TAwaiter awaiter, ref TMethod method)
        where TAwaiter : INotifyCompletion, ITerminatePromiseListener
        where TMethod : IAsyncStateMachine => Task.Await(awaiter, ref method);

    public void AwaitUnsafeOnCompleted<TAwaiter, TMethod>(ref TAwaiter awaiter, ref TMethod method)
        where TAwaiter : ICriticalNotifyCompletion, ITerminatePromiseListener
        where TMethod : IAsyncStateMachine => Task.Await(awaiter, ref method);

    /// <summary>
    /// Ignored once the promise is terminated, so an awaited Promise&lt;int&gt; then gives 0.
    /// </summary>
    public void SetResult(T value) => Task.SetResult(value);

    public void SetException(Exception error) => Task.SetException(error);

    public void SetStateMachine(IAsyncStateMachine method) { }
}
