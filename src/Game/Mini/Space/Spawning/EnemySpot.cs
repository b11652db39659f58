namespace MiniGames.Games.Quarn;

/// <summary>A place where a cup can hover.</summary>
public sealed class EnemySpot : Component
{
    /// <summary>Nothing else flies so near to it.</summary>
    [FromScene] public float Radius { get; private set; } = 2.6f;

    public Enemy? Enemy { get; private set; }

    public bool IsFree => Enemy == null;

    public Vector3 Position => Object.Position;

    public void SetLockedWith(Enemy enemy) => Enemy = enemy;

    public void SetUnlocked() => Enemy = null;
}

/// <summary>The places of one round.</summary>
public sealed class EnemySpotCollection : Component
{
    [FromScene] public EnemySpot[] Spots { get; private set; } = [];

    /// <summary>With all that hangs there for this round.</summary>
    public void SetActive(bool value) => Object.Active = value;

    public int FreeCount => Spots.Count(spot => spot.IsFree);

    public EnemySpot? GetRandomFreeSpot()
    {
        int free = FreeCount;
        return free == 0 ? null : Spots.Where(spot => spot.IsFree).ElementAt(Dice.Int(0, free));
    }
}
