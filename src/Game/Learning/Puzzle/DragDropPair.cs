namespace RodIroze.Games.Puzzle;

/// <summary>A piece and the place where it belongs.</summary>
public sealed record DragDropPair(DragPart Drag, DropPart Drop);
