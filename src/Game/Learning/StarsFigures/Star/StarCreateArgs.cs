namespace RodIroze.Games.StarsFigures.Star;

/// <summary>One star. Times are in seconds.</summary>
/// <param name="Target">Where it jumps when it is right.</param>
public readonly record struct StarCreateArgs(
    string ViewId, string Text, float MoveDuration, float WaitDuration, float NoDuration, SplinePath Path,
    SceneObject Target, float JumpPower, float JumpDuration);
