/*
 * Keeps a list of running flows, each with its component and its own token. RunPromise adds a run
 * and its end removes it, while the cancel methods pick runs by component, function or both and
 * cancel their tokens. The first run also ties the whole list to the object's end.
 */
namespace Quarn.Core.Asyncs;

/// <summary>Runs flows for the single components of its object. Here a flow may run several times at once.</summary>
public sealed class PromiseRunnerComponentProxy : Component
{
    private readonly List<PromiseRunnerInfo> _promises = [];
    private IDisposable? _end;

    public void RunPromise(Component component, Func<Promise> func)
    {
        _end ??= Object.Own(new DisposableCallback(() => Cancel(static _ => true)));
        var run = new PromiseRunnerInfo(component, func);
        // Listed before it starts, so that a cancel from the flow's own first steps finds it.
        _promises.Add(run);
        var promise = run.Start();
        promise.Forget();
        // A flow that ended at once has already raised finish, and a handler added now would not
        // be called.
        if (promise.IsCompleted)
            RemovePromise(promise);
        else
            promise.finish += RemovePromise;
    }

    public void CancelPromise(Component component, Func<Promise> func) => Cancel(run => run.Component == component && run.Func == func);

    public void CancelPromise(Component component) => Cancel(run => run.Component == component);

    public void CancelPromise(Func<Promise> func) => Cancel(run => run.Func == func);

    public void CancelAllPromises(Component component) => CancelPromise(component);

    public void RemovePromise(Promise promise) => _promises.RemoveAll(run => run.Promise == promise);

    /// <summary>Newest first.</summary>
    private void Cancel(Predicate<PromiseRunnerInfo> isMeant)
    {
        // Works on a copy, because a cancelled run removes itself from _promises during the loop.
        var runs = _promises.FindAll(isMeant);
        for (int i = runs.Count - 1; i >= 0; i--)
            runs[i].CancellationToken.Cancel();
    }
}
