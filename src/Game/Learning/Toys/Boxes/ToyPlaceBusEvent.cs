namespace RodIroze.Games.MixMixBox;

/// <summary>A toy was let go over this box.</summary>
public readonly record struct ToyPlaceBusEvent(string Id, ToyDrop DropPart);
