namespace Utils.Timeline.Internal;

public class TimelineEntryVoid(TimelineEntryState state, Action? action) : TimelineEntry(state)
{
    protected override void OnInvoke() => action?.Invoke();
}
