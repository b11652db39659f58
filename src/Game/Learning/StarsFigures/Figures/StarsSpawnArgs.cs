namespace RodIroze.Games.StarsFigures.Figures;

/// <summary>How the catcher throws the stars of a figure. Times are in seconds.</summary>
public sealed class StarsSpawnArgs
{
    /// <summary>Between two throws.</summary>
    [FromScene] private float _spawnTimeout = 0.3f;
    [FromScene] private float _jumpPower = 5;
    [FromScene] private float _jumpDuration = 0.5f;
    [FromScene] private float _noDuration = 0.6f;
    /// <summary>Before the first throw.</summary>
    [FromScene] private float _startTimeout = 0.1f;
    /// <summary>Until the catcher leaves.</summary>
    [FromScene] private float _hideTimeout = 0.6f;

    public float SpawnTimeout => _spawnTimeout;

    public float JumpPower => _jumpPower;

    public float JumpDuration => _jumpDuration;

    public float NoDuration => _noDuration;

    public float StartTimeout => _startTimeout;

    public float HideTimeout => _hideTimeout;
}
