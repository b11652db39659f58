namespace Utils.Timeline.Internal;

public readonly record struct TimelineEntryState(float start, float delay)
{
    public float expire => start + delay;
}
