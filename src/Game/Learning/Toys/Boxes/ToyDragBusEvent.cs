namespace RodIroze.Games.MixMixBox;

/// <summary>The child takes a toy.</summary>
public readonly record struct ToyDragBusEvent(string Id, ToyDrag DragPart);
