namespace Quarn.Core.Asyncs;

public static class PromiseCoroutinesExtension
{
    /// <summary>Completes when the operation has ended, well or badly: it tells itself. None counts as ended.</summary>
    public static Promise ToPromise(this Operation? asyncOperation)
    {
        var promise = new Promise();
        if (asyncOperation == null)
            promise.SetResult();
        else
            asyncOperation.Completed += _ => promise.SetResult();
        return promise;
    }

    /// <summary>The same, telling the progress after every frame.</summary>
    public static async Promise ToPromise<T>(this Operation asyncOperation, T args, Action<T, float>? progress)
    {
        while (!asyncOperation.IsDone)
        {
            await Promise.Yield();
            progress?.Invoke(args, asyncOperation.Progress);
        }
    }
}
