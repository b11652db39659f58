namespace Quarn.Core.CrossPromo;

/// <summary>The pictures that each program has.</summary>
public enum CrossPromoImageType
{
    None,

    /// <summary>Square.</summary>
    Icon,

    /// <summary>A page as wide as a screen.</summary>
    Offer,

    /// <summary>For a tile of a list.</summary>
    Preview,
}
