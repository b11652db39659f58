namespace RodIroze.Games.Puzzle;

/// <summary>The child takes a piece.</summary>
public readonly record struct PuzzleDragBusEvent(DragPart Part);

/// <summary>The child lets go of a piece.</summary>
/// <param name="Place">What lies under it; none beside the board.</param>
public readonly record struct PuzzleDropBusEvent(DragPart Part, DropPart? Place);
