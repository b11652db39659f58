namespace Quarn.Analytics.Internal;

/// <summary>One way of handing an event to the adapters.</summary>
public interface IEventsInvoker
{
    bool Active { get; }

    bool IsEventSupported(AnalyticsEvent e);

    void SetEvent(AnalyticsEvent e);

    void SetAdapter(IEventsAdapter? adapter);

    void InvokeEvent();
}
