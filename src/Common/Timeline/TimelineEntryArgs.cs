namespace Utils.Timeline.Internal;

public class TimelineEntryArgs<T>(TimelineEntryState state, Action<T>? action, T args) : TimelineEntry(state)
{
    protected override void OnInvoke() => action?.Invoke(args);
}
