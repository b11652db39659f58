using Quarn.Analytics;
using Quarn.Core.App;

namespace Quarn.Core.CrossPromo;

public static class CrossPromoAnalytics
{
    public static void ReportShowApps(BuildStore store) => Report("CrossPromo.ShowApps", store);

    public static void ReportShowOffer(BuildStore store, CrossPromoAnalyticsOfferMode mode) =>
        Report("CrossPromo.ShowOffer", store).AddParam("Mode", mode.ToString());

    public static void ReportOpenUrl(BuildStore store, IconMode source, string appId) =>
        Report("CrossPromo.OpenUrl", store).AddParam("Source", source.ToString()).AddParam("AppId", appId);

    private static IAnalyticsEvent Report(string name, BuildStore store) =>
        QuarnAnalytics.facade.Report(name).AddParam("BuildStore", store.ToString());
}
