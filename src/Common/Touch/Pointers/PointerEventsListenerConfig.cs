namespace Utils.PointersEvents;

public class PointerEventsListenerConfig
{
    /// <summary>While the listener holds one finger, new ones are offered to nobody else.</summary>
    public bool handleAll = true;
    public required PointerEventConverter converter;
}
