namespace Quarn.Core.Asyncs;

public static class TweenPromiseExtension
{
    /// <summary>Completes when the tween ends, also by a kill. Terminating the promise kills the tween where it stands.</summary>
    public static Promise ToPromise(this Tween tween)
    {
        var promise = new Promise();
        if (tween.IsEnded)
        {
            promise.SetResult();
            return promise;
        }
        promise.terminate += () =>
        {
            // Its end is no completion any more.
            tween.Completed -= promise.SetResult;
            tween.Killed -= promise.SetResult;
            tween.KillWithId();
        };
        tween.Completed += promise.SetResult;
        tween.Killed += promise.SetResult;
        return promise;
    }

    /// <summary>Lets it run.</summary>
    public static void Forget(this Tween tween) { }

    internal static void KillWithId(this Tween tween)
    {
        Tween.Kill(tween.Id);
        tween.Kill();
    }
}
