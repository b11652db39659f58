namespace Utils.PointersEvents;

public delegate void PointerResolverEvent(PointerEventsResolver sender, PointerResolverEventArgs args);

/// <summary>Who heard what. Filled anew for each event.</summary>
public class PointerResolverEventArgs
{
    public bool isHandled;
    public IPointerEventsListener? listener;
    public PointerEvent pointerEvent;
}
