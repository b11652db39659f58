namespace Quarn.Analytics.Service;

/// <summary>What one platform hands to the service.</summary>
public class ServiceAnalyticsConfig
{
    [FromScene] private ServiceAnalyticsPlatform _platform;
    [FromScene] private bool _sendEvents = true;
    [FromScene] private bool _sendAdRevenue = true;

    public ServiceAnalyticsConfig() { }

    public ServiceAnalyticsConfig(ServiceAnalyticsPlatform platform, bool sendEvents, bool sendAdRevenue)
    {
        _platform = platform;
        _sendEvents = sendEvents;
        _sendAdRevenue = sendAdRevenue;
    }

    public ServiceAnalyticsPlatform Platform => _platform;

    public bool SendEvents => _sendEvents;

    public bool SendAdRevenue => _sendAdRevenue;
}
