using Quarn.Core;

namespace RodIroze.Games.StarsFigures.Fly;

public sealed class FlySpawnArgs
{
    /// <summary>In units a second.</summary>
    [FromScene] private RangeFloat _moveVelocity;
    [FromScene] private float _velocityBoost = 2;
    [FromScene] private float _contactsTimeout = 0.75f;
    [FromScene] private int _contactsLimit = 4;

    public RangeFloat MoveVelocity => _moveVelocity;

    public float VelocityBoost => _velocityBoost;

    public float ContactsTimeout => _contactsTimeout;

    public int ContactsLimit => _contactsLimit;
}
