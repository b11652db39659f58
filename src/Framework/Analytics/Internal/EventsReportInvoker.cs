namespace Quarn.Analytics.Internal;

/// <summary>Delivers each event through exactly one invoker, to all adapters in order.</summary>
public class EventsReportInvoker(IReadOnlyList<IEventsAdapter?> adapters, IEventsInvoker defaultInvoker, IReadOnlyList<IEventsInvoker> specialInvokers)
{
    public void InvokeEventReport(AnalyticsEvent e)
    {
        var invoker = specialInvokers.FirstOrDefault(special => special.IsEventSupported(e)) ?? defaultInvoker;
        invoker.SetEvent(e);
        foreach (var adapter in adapters)
        {
            invoker.SetAdapter(adapter);
            try
            {
                invoker.InvokeEvent();
            }
            catch (Exception error)
            {
                Log.Error(error);
            }
        }
    }
}
