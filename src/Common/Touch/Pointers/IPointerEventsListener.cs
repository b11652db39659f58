namespace Utils.PointersEvents;

/// <summary>Hears fingers, and claims one by writing it into its filter.</summary>
public interface IPointerEventsListener
{
    void Listen(PointerEvent e, PointerEventsFilter filter);

    /// <summary>Once a frame, after all events.</summary>
    void UpdateItem(float dt, PointerEventsFilter filter);
}
