namespace Quarn.Analytics;

/// <summary>Hands events to one analytics service.</summary>
public interface IEventsAdapter
{
    string Name { get; }

    void ReportEvent(string eventName, Dictionary<string, object?> parameters);

    Task<string> RequestUserId();
}
