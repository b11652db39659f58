using Quarn.Analytics;

namespace Quarn.Core.CrossPromo;

public static class CrossPromoAnalytics
{
    public static void ReportShowApps() => QuarnAnalytics.facade.Report("CrossPromo.ShowApps");

    /// <summary>It opened by itself.</summary>
    public static void ReportShowOffer() => QuarnAnalytics.facade.Report("CrossPromo.ShowOffer").AddParam("Mode", "Auto");

    public static void ReportOpenUrl(IconMode source, string appId) =>
        QuarnAnalytics.facade.Report("CrossPromo.OpenUrl").AddParam("Source", source.ToString()).AddParam("AppId", appId);
}
