namespace CoreUtils.Stupid;

/// <summary>Hands on what the clips of an animator call out.</summary>
public class EventsReporter : Component
{
    public Action<string>? onAnimationEvent;

    public void ReportEvent(string eventName) => onAnimationEvent?.Invoke(eventName);
}
