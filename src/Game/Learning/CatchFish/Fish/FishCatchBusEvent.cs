namespace RodIroze.Games.CatchFish;

/// <summary>A right fish has reached the bucket.</summary>
public readonly record struct FishCatchBusEvent(string ViewId);
