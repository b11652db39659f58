namespace Quarn.Core.Asyncs;

/// <summary>Waits and posted work for everybody. They outlive scene changes; the flows that wait end with their objects.</summary>
public static class Timeline
{
    public const string gameObjectName = "GlobalTimeline";

    private static TimelineService? s_timelineService;

    private static TimelineService Service => s_timelineService != null ? s_timelineService : s_timelineService = TimelineServiceConstructor();

    /// <summary>Follows the time scale and stands still while that is 0.</summary>
    public static Promise Delay(float seconds) => Service.Delay(seconds, false);

    public static Promise Delay(float seconds, bool unscaled) => Service.Delay(seconds, unscaled);

    public static Promise SkipFrame() => Service.SkipFrames(1);

    public static Promise SkipFrames(int frames) => Service.SkipFrames(frames);

    public static void Post(TimeLineUpdateMode mode, Action action) => Service.Post(mode, action);

    public static void Post<T>(TimeLineUpdateMode mode, Action<T> action, T args) => Service.Post(mode, action, args);

    public static void PostDelayed<T>(int frames, Action<T> action, T args) => Service.Post(frames, action, args);

    public static void PostDelayed<T>(float seconds, Action<T> action, T args, bool unscaled) => Service.Post(seconds, action, args, unscaled);

    private static TimelineService TimelineServiceConstructor()
    {
        var it = new SceneObject(gameObjectName);
        it.Survive();
        return it.Add<TimelineService>();
    }
}
