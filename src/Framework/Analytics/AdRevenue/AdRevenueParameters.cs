namespace Quarn.Analytics.AdRevenue;

public static class AdRevenueParameters
{
    public const string revenue = "Revenue";
    public const string isoCurrencyCode = "IsoCurrencyCode";
    public const string adUnitId = "AdUnitId";
    public const string adNetwork = "AdNetwork";
    public const string adPlacementId = "AdPlacementId";
    public const string precision = "Precision";
}
