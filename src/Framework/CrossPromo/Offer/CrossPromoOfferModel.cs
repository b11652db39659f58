namespace Quarn.Core.CrossPromo;

/// <summary>A ring of pages and the place in it, which may be between two of them.</summary>
public sealed class CrossPromoOfferModel(string[] apps, float index)
{
    private const float Eps = 0.0001f;

    public string[] Apps => apps;

    /// <summary>In pages. It goes on beyond both ends.</summary>
    public float Index { get; set; } = index;

    public int GetMinIndex() => (int)GetNormalizedIndex();

    public int GetMaxIndex() => (GetMinIndex() + 1) % apps.Length;

    /// <summary>How far it is from the page before to the page after, 0 to 1.</summary>
    public float GetIndexAmount() => GetNormalizedIndex() - GetMinIndex();

    /// <summary>The nearest page.</summary>
    public int GetRoundIndex() => (int)MathF.Round(GetNormalizedIndex()) % apps.Length;

    private float GetNormalizedIndex()
    {
        float rest = Index % apps.Length;
        if (rest < -Eps)
            return rest + apps.Length;
        return rest < Eps ? 0 : rest;
    }
}
