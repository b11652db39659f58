namespace Quarn.Core.Asyncs;

public static class TimelineServiceAsyncExtension
{
    public static Promise Delay(this TimelineService timelineService, float time, bool unscaled)
    {
        var promise = new Promise();
        timelineService.Post(time, DelayedAction, promise, unscaled);
        return promise;
    }

    public static Promise SkipFrames(this TimelineService timelineService, int frames)
    {
        var promise = new Promise();
        timelineService.Post(frames, DelayedAction, promise);
        return promise;
    }

    private static void DelayedAction(Promise promise) => promise.SetResult();
}
