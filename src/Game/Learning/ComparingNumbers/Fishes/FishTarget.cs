namespace RodIroze.Games.ComparingNumbers.Fishes;

/// <summary>The place of one fish in its group.</summary>
public sealed class FishTarget : Component;
