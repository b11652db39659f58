namespace RodIroze.Games.StarsFigures.Star;

/// <summary>A right star has arrived at the catcher.</summary>
/// <param name="ViewId">How it looked.</param>
public readonly record struct StarCatchBusEvent(string ViewId);
