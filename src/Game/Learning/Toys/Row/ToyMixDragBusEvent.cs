namespace RodIroze.Games.MixMixBox;

/// <summary>The child takes a toy out of the row.</summary>
public readonly record struct ToyMixDragBusEvent(ToyDragDrop DragPart);
