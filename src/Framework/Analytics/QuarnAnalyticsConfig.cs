using Quarn.Analytics.AdRevenue;
using Quarn.Analytics.Internal;

namespace Quarn.Analytics;

/// <summary>Names the adapters that get the game's events, in order.</summary>
public class QuarnAnalyticsConfig : Asset
{
    public const string defaultConfigPath = "Quarn.Analytics/QuarnAnalyticsConfig";

    [FromScene] private AnalyticEventsAdapterConfig[]? _eventAdapterConfigs;

    public static QuarnAnalyticsConfig? LoadDefault() => Assets.Get<QuarnAnalyticsConfig>(defaultConfigPath);

    public IEventsAdapter[] GetEventAdapters()
    {
        if (_eventAdapterConfigs != null)
            return [.. _eventAdapterConfigs.Select(config => config.CreateInstance())];
        Log.Info("No event adapters in analytics config");
        return [];
    }

    /// <summary>Those that recognise an event go before the default one.</summary>
    public IEventsInvoker[] CreateSpecialEventsInvokers() => [new AdRevenueEventInvoker()];

    public void InstantiateTemplates(SceneObject parent)
    {
        foreach (var config in _eventAdapterConfigs ?? [])
            config.InstantiateTemplates(parent);
    }
}
