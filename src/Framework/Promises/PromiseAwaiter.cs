using System.Runtime.CompilerServices;
using System.Runtime.ExceptionServices;

namespace Quarn.Core.Asyncs;

/// <summary>What all promises have in common: how they end, who waits for them, and what their own method waits for.</summary>
/// <remarks>
/// Whoever waits goes on inside the call that completes the promise. Termination is no error: the terminated promise completes,
/// and everything that its method was waiting for is abandoned, so that the method never goes on. One that ends itself goes on to its next wait.
/// </remarks>
public abstract class PromiseAwaiter : INotifyCompletion, ITerminatePromiseListener
{
    private ExceptionDispatchInfo? _exception;
    private Action? _continuation;
    private Action? _method;
    private ITerminatePromiseListener? _awaited;
    private List<ITerminatePromiseListener>? _alsoAwaited;
    private List<PromiseCancellationToken>? _tokens;
    private bool _isErrorSeen;

    /// <summary>Whose method has failed, or null if unknown.</summary>
    internal object? Failed { get; private set; }

    /// <summary>Nobody wants the result any more.</summary>
    public event Action? terminate;

    public bool IsCompleted { get; private set; }

    public bool IsTerminated { get; private set; }

    public void OnCompleted(Action continuation) => _continuation += continuation;

    public void OnTerminatePromise()
    {
        IsTerminated = true;
        if (terminate != null)
            Guard.Run(terminate);
        // Handles last: what one of them lets go may complete what the method waits for, and the method would go on.
        Abandon(handles: false);
        Abandon(handles: true);
    }

    /// <summary>Completes with an error, which every await of this promise throws. If there is none by the next pump, it goes to the log.</summary>
    public void SetException(Exception error)
    {
        Failed = OwnerOf(_method?.Target);
        Complete(ExceptionDispatchInfo.Capture(error));
        if (!_isErrorSeen)
            Loop.Post(ReportUnseenError);
    }

    /// <summary>Called by the method of this promise when it has to wait.</summary>
    internal void Await<TAwaiter, TMethod>(TAwaiter awaiter, ref TMethod method)
        where TAwaiter : INotifyCompletion, ITerminatePromiseListener
        where TMethod : IAsyncStateMachine
    {
        // Its own code has ended it since the last wait.
        if (IsTerminated)
        {
            Abandon(awaiter);
            return;
        }
        AddTerminateListener(awaiter);
        // The first wait copies the method's state to the heap, where it stays.
        _method ??= ((IAsyncStateMachine)method).MoveNext;
        awaiter.OnCompleted(_method);
    }

    private protected void Complete(ExceptionDispatchInfo? exception = null)
    {
        LeaveTokens();
        IsCompleted = true;
        _exception = exception;
        // A promise may be kept for long, and what its method knew should not.
        _method = null;
        _awaited = null;
        _alsoAwaited = null;
        ReportFinish();
        if (_continuation != null)
            PromiseSynchronizationContext.Current.Send(static promise => ((PromiseAwaiter)promise!).InvokeContinuation(), this);
    }

    private protected void ThrowError()
    {
        _isErrorSeen = true;
        _exception?.Throw();
    }

    private protected void Attach(PromiseCancellationToken? token)
    {
        if (token == null || IsCompleted)
            return;
        (_tokens ??= []).Add(token);
        token.cancel += Terminate;
    }

    private protected virtual void ReportFinish() { }

    private protected void Terminate()
    {
        LeaveTokens();
        OnTerminatePromise();
        Complete();
    }

    /// <summary>The compiler's name for the object on which a method or local function was called.</summary>
    private static object? OwnerOf(object? method)
    {
        do
            method = method?.GetType().GetField("<>4__this")?.GetValue(method);
        while (method?.GetType().Name.StartsWith('<') == true);
        return method;
    }

    private void ReportUnseenError()
    {
        if (!_isErrorSeen && _exception != null)
            Log.Error(_exception.SourceException, Failed);
    }

    private void InvokeContinuation()
    {
        var continuation = _continuation;
        _continuation = null;
        continuation?.Invoke();
    }

    private void LeaveTokens()
    {
        if (_tokens == null)
            return;
        foreach (var token in _tokens)
            token.cancel -= Terminate;
        _tokens = null;
    }

    private void AddTerminateListener(ITerminatePromiseListener operation)
    {
        // A method waits for one thing at a time, but may hold handles besides.
        if (_awaited is not { IsCompleted: false })
        {
            _awaited = operation;
            return;
        }
        _alsoAwaited ??= [];
        _alsoAwaited.RemoveAll(static it => it.IsCompleted);
        _alsoAwaited.Add(operation);
    }

    private void Abandon(bool handles)
    {
        if (_awaited is Holding.Held == handles)
            Abandon(_awaited);
        for (int i = 0; i < _alsoAwaited?.Count; i++)
            if (_alsoAwaited[i] is Holding.Held == handles)
                Abandon(_alsoAwaited[i]);
    }

    private void Abandon(ITerminatePromiseListener? operation)
    {
        if (operation is not { IsCompleted: false })
            return;
        // Others may wait for the same promise: then only this method leaves.
        if (operation is PromiseAwaiter promise && promise._continuation - _method is { } others)
            promise._continuation = others;
        else
            Guard.Run(operation.OnTerminatePromise);
    }
}
