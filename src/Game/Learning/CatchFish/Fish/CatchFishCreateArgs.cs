using RodIroze.Games.StarsFigures;

namespace RodIroze.Games.CatchFish;

/// <summary>One fish. Times are in seconds.</summary>
/// <param name="Target">Where it jumps when it is right.</param>
public readonly record struct CatchFishCreateArgs(
    string ViewId, string Text, float MoveDuration, float WaitDuration, float NoDuration, SplinePath Path,
    SceneObject Target, float JumpPower, float JumpDuration);
