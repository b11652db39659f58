namespace Quarn.Analytics.AdRevenue;

public interface IAdRevenueEventsAdapter
{
    void ReportAdRevenue(AnalyticsAdRevenue adRevenue);
}
