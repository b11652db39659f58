namespace Utils.Timeline;

public delegate void TimelineEvent(TimelineEventArgs args);

/// <summary>One object for all frames: read it during the call.</summary>
public class TimelineEventArgs
{
    public float time;
    public float dt;
}
