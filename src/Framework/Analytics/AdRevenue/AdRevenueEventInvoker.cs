using Quarn.Analytics.Internal;

namespace Quarn.Analytics.AdRevenue;

/// <summary>Earnings go only to the adapters that keep account of them.</summary>
public class AdRevenueEventInvoker : IEventsInvoker
{
    private AnalyticsAdRevenue _adRevenue;
    private IAdRevenueEventsAdapter? _adapter;

    public bool Active => true;

    public bool IsEventSupported(AnalyticsEvent e) =>
        e.eventName == AdRevenueEvents.adRevenue
        && e.HasParam<decimal>(AdRevenueParameters.revenue)
        && e.HasParam<string>(AdRevenueParameters.isoCurrencyCode);

    public void SetEvent(AnalyticsEvent e) => _adRevenue = new AnalyticsAdRevenue(
        e.GetParam<decimal>(AdRevenueParameters.revenue),
        e.GetParam<string>(AdRevenueParameters.isoCurrencyCode),
        e.GetParam<string>(AdRevenueParameters.adNetwork),
        e.GetParam<string>(AdRevenueParameters.adUnitId),
        e.GetParam<string>(AdRevenueParameters.adPlacementId),
        e.GetParam<string>(AdRevenueParameters.precision));

    public void SetAdapter(IEventsAdapter? adapter) => _adapter = adapter as IAdRevenueEventsAdapter;

    public void InvokeEvent() => _adapter?.ReportAdRevenue(_adRevenue);
}
