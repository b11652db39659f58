namespace Quarn.Analytics.AdRevenue;

public record AnalyticsAdRevenue(
    decimal Revenue, string? IsoCurrencyCode, string? AdNetwork, string? AdUnitId, string? AdPlacementId, string? Precision);
