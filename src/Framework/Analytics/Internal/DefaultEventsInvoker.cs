namespace Quarn.Analytics.Internal;

public class DefaultEventsInvoker : IEventsInvoker
{
    private AnalyticsEvent _event;
    private IEventsAdapter? _adapter;

    public bool Active => true;

    public bool IsEventSupported(AnalyticsEvent e) => true;

    public void SetEvent(AnalyticsEvent e) => _event = e;

    public void SetAdapter(IEventsAdapter? adapter) => _adapter = adapter;

    public void InvokeEvent() => _adapter?.ReportEvent(_event.eventName, _event.parameters);
}
