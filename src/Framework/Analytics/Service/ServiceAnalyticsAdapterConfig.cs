namespace Quarn.Analytics.Service;

public class ServiceAnalyticsAdapterConfig : AnalyticEventsAdapterConfig
{
    [FromScene] private ServiceAnalyticsConfig _defaultConfigs = new(ServiceAnalyticsPlatform.None, sendEvents: true, sendAdRevenue: true);
    [FromScene] private ServiceAnalyticsConfig[] _configs = [];
    [FromScene] private SceneObject? _template;

    public override string Name => ServiceAnalyticsAdapter.AdapterName;

    public override IEventsAdapter CreateInstance() => CreatePlatformInstance(ServiceAnalyticsPlatform.Android);

    public IEventsAdapter CreatePlatformInstance(ServiceAnalyticsPlatform platform) =>
        new ServiceAnalyticsAdapter(_configs.FirstOrDefault(config => config.Platform == platform) ?? _defaultConfigs);

    public override void InstantiateTemplates(SceneObject parent)
    {
        if (_template != null)
            SceneObject.Copy(_template, parent);
    }
}
