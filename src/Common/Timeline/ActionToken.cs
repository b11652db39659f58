using Utils.Timeline.Internal;

namespace Utils.Timeline;

/// <summary>A posted action, to cancel it or to see how far it is.</summary>
public class ActionToken(TimelineEntry entry)
{
    public bool invoked => entry.invoked;

    public bool cancelled => entry.cancelled;

    public TimelineEntryState state => entry.state;

    public void Cancel() => entry.Cancel();
}
