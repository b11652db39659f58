namespace Quarn.Core.Asyncs;

/// <summary>Starts, ends and combines flows. They end with the object they run on, and starting one again ends its earlier run.</summary>
public static class PromiseExtension
{
    public static void Promise(this SceneObject it, Func<Promise> promise) => Runner(it).Promise(promise);

    public static void Promise<T1>(this SceneObject it, Func<T1, Promise> promise, T1 args1) => Runner(it).Promise(promise, args1);

    public static void Promise<T1, T2>(this SceneObject it, Func<T1, T2, Promise> promise, T1 args1, T2 args2) =>
        Runner(it).Promise(promise, args1, args2);

    public static void Promise<T1, T2, T3>(this SceneObject it, Func<T1, T2, T3, Promise> promise, T1 args1, T2 args2, T3 args3) =>
        Runner(it).Promise(promise, args1, args2, args3);

    public static void Promise<T1, T2, T3, T4>(this SceneObject it, Func<T1, T2, T3, T4, Promise> promise, T1 args1, T2 args2, T3 args3, T4 args4) =>
        Runner(it).Promise(promise, args1, args2, args3, args4);

    public static void CancelPromise(this SceneObject it, Func<Promise> promise) => Runner(it).CancelPromise(promise);

    public static void CancelPromise<T1>(this SceneObject it, Func<T1, Promise> promise) => Runner(it).CancelPromise(promise);

    public static void CancelPromise<T1, T2>(this SceneObject it, Func<T1, T2, Promise> promise) => Runner(it).CancelPromise(promise);

    public static void CancelPromise<T1, T2, T3>(this SceneObject it, Func<T1, T2, T3, Promise> promise) => Runner(it).CancelPromise(promise);

    public static void CancelPromise<T1, T2, T3, T4>(this SceneObject it, Func<T1, T2, T3, T4, Promise> promise) =>
        Runner(it).CancelPromise(promise);

    public static void CancelAllPromises(this SceneObject it) => Runner(it).CancelAllPromises();

    /// <summary>Runs it for one component of an object. Unlike on the object itself, an earlier run goes on.</summary>
    public static void Promise(this Component it, Func<Promise> promise) => Proxy(it).RunPromise(it, promise);

    public static void CancelPromise(this Component it, Func<Promise> promise) => Proxy(it).CancelPromise(it, promise);

    public static void CancelAllPromises(this Component it) => Proxy(it).CancelPromise(it);

    /// <summary>Completes when every flow has ended, in whatever way.</summary>
    public static Promise PromiseAll(this SceneObject it, params IReadOnlyCollection<Func<Promise>> promises)
    {
        var all = new Promise();
        var running = new HashSet<Func<Promise>>(promises);
        if (running.Count == 0)
            all.SetResult();
        foreach (var promise in promises)
            Runner(it).Promise(promise, null, ended =>
            {
                if (running.Remove(ended) && running.Count == 0)
                    all.SetResult();
            });
        return all;
    }

    /// <summary>
    /// Completes with the flow that ends first and terminates the others. One that fails wins only when no other is left.
    /// </summary>
    public static Promise<Func<Promise>?> PromiseAny(this SceneObject it, params IReadOnlyCollection<Func<Promise>> promises)
    {
        var any = new Promise<Func<Promise>?>();
        var tokens = promises.Select(promise => (promise, token: new PromiseCancellationToken())).ToList();
        bool isWon = promises.Count == 0;
        int running = promises.Count;
        if (isWon)
            any.SetResult(null);
        foreach (var (promise, token) in tokens)
            Runner(it).Promise(promise, token, isWell =>
            {
                running--;
                if (isWon || (!isWell && running > 0))
                    return;
                isWon = true;
                foreach (var other in tokens)
                    if (other.promise != promise)
                        other.token.Cancel();
                any.SetResult(promise);
            });
        return any;
    }

    /// <inheritdoc cref="PromiseAny"/>
    public static Promise<Func<Promise>?> PromiseAnyWithCancelOthers(this SceneObject it, params IReadOnlyCollection<Func<Promise>> promises) =>
        it.PromiseAny(promises);

    /// <summary>Lets it run without waiting; an error goes to the log.</summary>
    public static async void Forget(this Promise promise)
    {
        try
        {
            await promise;
        }
        catch (Exception error)
        {
            Log.Error(error, promise.Failed);
        }
    }

    /// <inheritdoc cref="Forget(Promise)"/>
    public static async void Forget<T>(this Promise<T> promise)
    {
        try
        {
            await promise;
        }
        catch (Exception error)
        {
            Log.Error(error, promise.Failed);
        }
    }

    /// <summary>Gives it a token of its own to terminate it by.</summary>
    public static Promise WithToken(this Promise promise, out PromiseCancellationToken token) => promise.WithToken(token = new PromiseCancellationToken());

    private static PromiseRunnerComponentProxy Proxy(Component it) => it.GetOrAddComponent<PromiseRunnerComponentProxy>();

    private static PromiseRunnerComponent Runner(SceneObject it) => it.GetOrAddComponent<PromiseRunnerComponent>();
}
