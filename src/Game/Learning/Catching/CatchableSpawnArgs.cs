using Quarn.Core;

namespace RodIroze.Games.StarsFigures;

/// <summary>How things to catch pass by. Times are in seconds.</summary>
public abstract class CatchableSpawnArgs
{
    /// <summary>For the whole path.</summary>
    [FromScene] private RangeFloat _moveDuration;

    /// <summary>In the middle of the path.</summary>
    [FromScene] private RangeFloat _waitDuration;

    [FromScene] private float _noDuration = 0.6f;
    [FromScene] private float _jumpPower = 5;
    [FromScene] private float _jumpDuration = 0.5f;

    public RangeFloat MoveDuration => _moveDuration;

    public RangeFloat WaitDuration => _waitDuration;

    public float NoDuration => _noDuration;

    public float JumpPower => _jumpPower;

    public float JumpDuration => _jumpDuration;
}
