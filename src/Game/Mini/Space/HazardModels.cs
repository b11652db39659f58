using Quarn.Core;

namespace MiniGames.Games.Quarn;

public enum HazardType { Enemy, Comet, Projectile, Remedy }

/// <summary>What a wave sends. Speeds are in units a second, times in seconds.</summary>
public abstract class HazardModelBase : Asset;

public sealed class CometModel : HazardModelBase
{
    [FromScene] public RangeFloat speed = new(4, 5);
}

/// <summary>Comes only to a child who has lost a heart.</summary>
public sealed class RemedyModel : HazardModelBase
{
    [FromScene] public RangeFloat speed = new(2.5f, 3);
    [FromScene] public int spawnChancePercent = 100;
}

public sealed class EnemyModel : HazardModelBase
{
    /// <summary>After it has come.</summary>
    [FromScene] public RangeFloat initialTime = new(0.2f, 0.6f);

    /// <summary>It aims so long before a shot.</summary>
    [FromScene] public RangeFloat prewarmTime = new(1.2f, 1.6f);
    [FromScene] public RangeFloat afterAttackTime = new(1, 2);
    [FromScene] public RangeFloat projectileSpeed = new(4.5f, 5);
    [FromScene] public int shotCount = 2;
}
