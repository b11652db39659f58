namespace RodIroze.Games.StarsFigures;

public delegate void StarsThrowDelegate(StarsThrowArgs args);

/// <summary>A held star has left the catcher.</summary>
/// <param name="StarId">How it looked.</param>
/// <param name="Target">Where it is now.</param>
public readonly record struct StarsThrowArgs(string StarId, SceneObject Target);
