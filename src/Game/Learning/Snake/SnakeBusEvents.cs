namespace RodIroze.Games.Snake;

/// <summary>A finger touches the earth or moves there.</summary>
public readonly record struct SnakeInputEvent(Vector2 WorldPosition);

/// <summary>A tap.</summary>
public readonly record struct SnakeShortInputEvent(Vector2 WorldPosition);

public readonly record struct SnakeStopInputEvent(Vector2 WorldPosition);

public readonly record struct SnakeEatEvent(SnakeItemSettings ContentUnit, float VelocityScale, float Duration);

/// <summary>The worm has spat something out, and is slow for so many seconds.</summary>
public readonly record struct SnakeStunEvent(SnakeItemSettings ContentUnit, float VelocityScale, float Duration);

/// <summary>What is to be eaten now.</summary>
public readonly record struct SnakeNextUnit(SnakeItemSettings ContentUnit);

public readonly record struct SnakeUnitsComplete;
