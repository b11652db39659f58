namespace Quarn.Core.Asyncs;

/// <summary>Runs flows that end with their object. Starting a flow again ends its earlier run.</summary>
public sealed class PromiseRunnerComponent : Component
{
    private readonly Dictionary<object, PromiseCancellationToken> _tokens = [];
    private readonly PromiseCancellationToken _token = new();
    private IDisposable? _end;

    public void Promise(Func<Promise> promise, PromiseCancellationToken? customToken = null, Action<Func<Promise>>? completeCallback = null) =>
        Run(promise, promise, customToken, completeCallback == null ? null : _ => completeCallback(promise));

    /// <summary>Tells at the end whether there was no error.</summary>
    internal void Promise(Func<Promise> promise, PromiseCancellationToken customToken, Action<bool> completed) =>
        Run(promise, promise, customToken, completed);

    public void Promise<T1>(Func<T1, Promise> promise, T1 args1) => Run(promise, () => promise(args1));

    public void Promise<T1, T2>(Func<T1, T2, Promise> promise, T1 args1, T2 args2) => Run(promise, () => promise(args1, args2));

    public void Promise<T1, T2, T3>(Func<T1, T2, T3, Promise> promise, T1 args1, T2 args2, T3 args3) =>
        Run(promise, () => promise(args1, args2, args3));

    public void Promise<T1, T2, T3, T4>(Func<T1, T2, T3, T4, Promise> promise, T1 args1, T2 args2, T3 args3, T4 args4) =>
        Run(promise, () => promise(args1, args2, args3, args4));

    public void CancelPromise(Delegate promise) => CancelToken(promise);

    public void CancelAllPromises() => _token.Cancel();

    /// <summary>The token of everything that runs under a key.</summary>
    public PromiseCancellationToken AddToken(object key)
    {
        if (!_tokens.TryGetValue(key, out var token))
            _tokens[key] = token = new PromiseCancellationToken();
        return token;
    }

    public void CancelToken(object key)
    {
        if (_tokens.TryGetValue(key, out var token))
            token.Cancel();
    }

    private async void Run(Delegate key, Func<Promise> start, PromiseCancellationToken? customToken = null, Action<bool>? completed = null)
    {
        // Owned handles end also with an object that was never active.
        _end ??= Object.Own(new DisposableCallback(_token.Cancel));
        CancelToken(key);
        bool isWell = true;
        try
        {
            await Asyncs.Promise.Start(start, _token, AddToken(key), customToken);
        }
        catch (OperationCanceledException)
        {
            // It has made way for something newer.
            isWell = false;
        }
        catch (Exception error)
        {
            isWell = false;
            Log.Error(error, this);
        }
        // A key may hold on to a whole scene.
        if (_tokens.TryGetValue(key, out var token) && token.IsIdle)
            _tokens.Remove(key);
        completed?.Invoke(isWell);
    }
}
