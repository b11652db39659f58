namespace RodIroze.Games.MixMixBox;

/// <summary>What the child holds: one toy at a time, however many fingers try.</summary>
public sealed class ToyHand
{
    public LooseToy? Toy { get; set; }

    /// <summary>No toy can be taken yet.</summary>
    public bool IsClosed { get; set; }
}
