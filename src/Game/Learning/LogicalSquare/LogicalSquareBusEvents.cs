namespace RodIroze.Games.LogicalSquare;

/// <summary>The child drags a figure.</summary>
public readonly record struct LogicalSquareDragBusEvent(LogicalSquareDragPart DragPart);

/// <summary>The child drops a figure on an open cell.</summary>
public readonly record struct LogicalSquareDropBusEvent(LogicalSquareDragPart DragPart, LogicalSquareDropPart DropPart);
