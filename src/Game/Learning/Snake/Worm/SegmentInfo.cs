namespace RodIroze.Games.Snake;

public readonly record struct SegmentInfo(Vector2 Position, Vector2 Direction);
