namespace Quarn.Analytics.AdRevenue;

public static class AdRevenueAnalyticsFacadeExtension
{
    public static void ReportAdRevenue(this IAnalyticsFacade facade, decimal revenue, string isoCurrencyCode) =>
        facade.Report(AdRevenueEvents.adRevenue)
            .AddParam(AdRevenueParameters.revenue, revenue)
            .AddParam(AdRevenueParameters.isoCurrencyCode, isoCurrencyCode);

    public static void ReportAdRevenue(this IAnalyticsFacade facade, decimal revenue, string isoCurrencyCode,
        string adUnitId, string adNetwork, string adPlacementId, string precision) =>
        facade.Report(AdRevenueEvents.adRevenue)
            .AddParam(AdRevenueParameters.revenue, revenue)
            .AddParam(AdRevenueParameters.isoCurrencyCode, isoCurrencyCode)
            .AddParam(AdRevenueParameters.adUnitId, adUnitId)
            .AddParam(AdRevenueParameters.adNetwork, adNetwork)
            .AddParam(AdRevenueParameters.adPlacementId, adPlacementId)
            .AddParam(AdRevenueParameters.precision, precision);
}
