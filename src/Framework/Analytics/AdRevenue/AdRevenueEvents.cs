namespace Quarn.Analytics.AdRevenue;

public static class AdRevenueEvents
{
    public const string adRevenue = "AdRevenue";
}
