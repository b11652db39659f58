/*
 * Ties an async method to the Promise it returns. Start runs the method up to its first unfinished
 * wait, each such wait goes through Promise.Await, and SetResult or SetException ends the promise.
 */
using System.Runtime.CompilerServices;

namespace Quarn.Core.Asyncs;

/// <summary>Lets asynchronous methods return a Promise. They can await only what hears of termination, so a Task needs ToPromise.</summary>
public readonly struct PromiseMethodBuilder
{
    private PromiseMethodBuilder(Promise promise) => Task = promise;

    public Promise Task { get; }

    /// <summary>
    /// The promise must exist before the first wait copies this struct to the heap with the
    /// method's state: both copies then share it.
    /// </summary>
    public static PromiseMethodBuilder Create() => new(new Promise());

    public void Start<TMethod>(ref TMethod method) where TMethod : IAsyncStateMachine => method.MoveNext();

    public void AwaitOnCompleted<TAwaiter, TMethod>(ref TAwaiter awaiter, ref TMethod method)
        where TAwaiter : INotifyCompletion, ITerminatePromiseListener
        where TMethod : IAsyncStateMachine => Task.Await(awaiter, ref method);

    public void AwaitUnsafeOnCompleted<TAwaiter, TMethod>(ref TAwaiter awaiter, ref TMethod method)
        where TAwaiter : ICriticalNotifyCompletion, ITerminatePromiseListener
        where TMethod : IAsyncStateMachine => Task.Await(awaiter, ref method);

    public void SetResult() => Task.SetResult();

    public void SetException(Exception error) => Task.SetException(error);

    /// <summary>
    /// Empty, since Promise.Await boxes the method itself and keeps its MoveNext.
    /// </summary>
    public void SetStateMachine(IAsyncStateMachine method) { }
}
