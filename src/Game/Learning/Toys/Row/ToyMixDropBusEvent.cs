namespace RodIroze.Games.MixMixBox;

/// <summary>Another toy was dropped on this one.</summary>
public readonly record struct ToyMixDropBusEvent(ToyDragDrop DropPart);
