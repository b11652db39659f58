namespace Quarn.Analytics.Service;

public enum ServiceAnalyticsPlatform
{
    None,
    Ios,
    Android,
}
