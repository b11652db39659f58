using Quarn.Analytics.AdRevenue;

namespace Quarn.Analytics.Service;

/// <summary>Writes events into the local event log.</summary>
public class ServiceAnalyticsAdapter(ServiceAnalyticsConfig config) : IEventsAdapter, IAdRevenueEventsAdapter
{
    /// <summary>Whoever wants this service's user id asks the facade by this name.</summary>
    public const string AdapterName = "EventLog";

    public string Name => AdapterName;

    public void ReportEvent(string eventName, Dictionary<string, object?> parameters)
    {
        if (config.SendEvents)
            EventLog.Write(eventName, parameters);
    }

    public void ReportAdRevenue(AnalyticsAdRevenue adRevenue)
    {
        if (config.SendAdRevenue)
            EventLog.Write(AdRevenueEvents.adRevenue, new Dictionary<string, object?>
            {
                [AdRevenueParameters.revenue] = adRevenue.Revenue,
                [AdRevenueParameters.isoCurrencyCode] = adRevenue.IsoCurrencyCode,
                [AdRevenueParameters.adNetwork] = adRevenue.AdNetwork,
                [AdRevenueParameters.adUnitId] = adRevenue.AdUnitId,
                [AdRevenueParameters.adPlacementId] = adRevenue.AdPlacementId,
                [AdRevenueParameters.precision] = adRevenue.Precision,
            });
    }

    public Task<string> RequestUserId() => Task.FromResult(Device.Id);
}
