namespace Quarn.Analytics;

/// <summary>An event that still takes parameters, each name once.</summary>
public interface IAnalyticsEvent
{
    IAnalyticsEvent AddParam(string name, string? value);

    IAnalyticsEvent AddParam(string name, int value);

    IAnalyticsEvent AddParam(string name, float value);

    IAnalyticsEvent AddParam(string name, decimal value);

    IAnalyticsEvent AddParam(string name, bool value);
}
