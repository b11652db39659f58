using MiniGames.Core;
using Quarn.Core;

namespace MiniGames.Games.SpaceShield;

public sealed class QuarnDifficultyModel : GamesDifficulty
{
    [FromScene] public GameRound[] rounds = [];

    /// <summary>The hand shows how the shield moves.</summary>
    [FromScene] public bool tutorial;

    public int GetTotalGameHazardCount() => rounds.Sum(round => round.hazardCount);
}

public sealed class GameRound
{
    /// <summary>Its waves. They come again until enough is disposed of.</summary>
    [FromScene] public HazardSpawnModel[] hazardSpawns = [];
    [FromScene] public int hazardCount = 1;
    [FromScene] public bool shuffle;
}

public enum HazardType { Enemy, Comet, Projectile, Remedy }

/// <summary>One wave. Times are in seconds, speeds in units a second.</summary>
public sealed class HazardSpawnModel
{
    [FromScene] public HazardType hazardType = HazardType.Comet;
    [FromScene] public int count = 1;

    /// <summary>Before the wave.</summary>
    [FromScene] public RangeFloat timeout;

    /// <summary>From its first to its last.</summary>
    [FromScene] public RangeFloat interval;

    /// <summary>How many may be under way at once.</summary>
    [FromScene] public RangeFloat limit = new(3, 3);
    [FromScene] public RangeFloat speed = new(3, 3);

    /// <summary>For hearts, which come only when one is missing.</summary>
    [FromScene] public int spawnChancePercent = 100;

    /// <summary>For cups.</summary>
    [FromScene] public int shotCount = 2;
    [FromScene] public RangeFloat prewarmTime = new(1.2f, 1.6f);
    [FromScene] public RangeFloat afterAttackTime = new(1, 2);
}
