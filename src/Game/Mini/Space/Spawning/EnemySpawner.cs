using Velko.Pool;

namespace MiniGames.Games.Quarn;

/// <summary>Sends cups to free places.</summary>
public sealed class EnemySpawner(SpawnSystemHelper spawnHelper, PoolManager pool, Enemy template, SceneObject parent) : IHazardSpawner
{
    private readonly List<Enemy> _enemies = [];
    private EnemySpotCollection _enemySpots;
    private Action<bool>? _onDestroy;

    public int HazardCount => _enemies.Count;

    public void SetEnemySpots(EnemySpotCollection collection) => _enemySpots = collection;

    public void Spawn(HazardModelBase model, Action<bool> onHazardDestroyCallback)
    {
        _onDestroy = onHazardDestroyCallback;
        if (_enemySpots.GetRandomFreeSpot() is not { } spot)
        {
            onHazardDestroyCallback(false);
            return;
        }
        var enemy = pool.Instantiate(template, parent);
        _enemies.Add(enemy);
        spot.SetLockedWith(enemy);
        enemy.Init(spot, (EnemyModel)model, spawnHelper, OnEnemyDestroy);
    }

    /// <summary>The game is over.</summary>
    public void SendAway() => _enemies.ForEach(enemy => enemy.GoAway());

    private void OnEnemyDestroy(Enemy enemy, EnemySpot spot, bool byPlayer)
    {
        _enemies.Remove(enemy);
        spot.SetUnlocked();
        _onDestroy?.Invoke(byPlayer);
    }
}
