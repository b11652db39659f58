namespace RodIroze.Games.MixMixBox;

/// <summary>The child lets go of a toy, wherever it is.</summary>
public readonly record struct ToyDropBusEvent(string Id, ToyDrag Drag);
