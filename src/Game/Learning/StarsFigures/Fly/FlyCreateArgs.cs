namespace RodIroze.Games.StarsFigures.Fly;

/// <param name="MoveVelocity">In units a second.</param>
/// <param name="VelocityBoost">So many times as fast it flees, and once more for every contact.</param>
/// <param name="ContactsLimit">More don't bother it.</param>
/// <param name="ContactsTimeout">In seconds: so long it minds no further contact.</param>
public sealed record FlyCreateArgs(float MoveVelocity, float VelocityBoost, int ContactsLimit, float ContactsTimeout, SplinePath Path);
