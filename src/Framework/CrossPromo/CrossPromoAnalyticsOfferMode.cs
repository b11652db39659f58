namespace Quarn.Core.CrossPromo;

public enum CrossPromoAnalyticsOfferMode
{
    None,

    /// <summary>It opened by itself.</summary>
    Auto,

    /// <summary>Somebody asked for it.</summary>
    WithButton,
}
