using Quarn.Core.Asyncs.Internal;

namespace Quarn.Core.Asyncs;

/// <summary>Drives the timeline's three clocks.</summary>
public sealed class TimelineService : Component
{
    private readonly TimelineInternal _timelineUpdate = new(), _timelineLateUpdate = new(), _timelineFixedUpdate = new();

    public ActionToken Post(TimeLineUpdateMode mode, Action? action) => Post(mode, Call, action);

    public ActionToken Post<T>(TimeLineUpdateMode mode, Action<T>? action, T args)
    {
        var timeline = mode switch
        {
            TimeLineUpdateMode.Default => _timelineUpdate,
            TimeLineUpdateMode.Fixed => _timelineFixedUpdate,
            TimeLineUpdateMode.Late => _timelineLateUpdate,
            _ => throw new ArgumentOutOfRangeException(nameof(mode), mode, null),
        };
        return timeline.Post(0, action, args);
    }

    public ActionToken Post(int frames, Action? action) => Post(frames, Call, action);

    public ActionToken Post<T>(int frames, Action<T>? action, T args) => _timelineUpdate.Post(frames, action, args);

    public ActionToken Post(float delay, Action? action, bool unscaled) => Post(delay, Call, action, unscaled);

    public ActionToken Post<T>(float delay, Action<T>? action, T args, bool unscaled) => _timelineUpdate.Post(delay, action, args, unscaled);

    protected override void OnFrame() => _timelineUpdate.Update();

    protected override void OnLateFrame() => _timelineLateUpdate.Update();

    protected override void OnStep() => _timelineFixedUpdate.Update();

    private static void Call(Action? action) => action?.Invoke();
}
