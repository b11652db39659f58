namespace MiniGames.Games.Quarn;

/// <summary>Who sends what.</summary>
public sealed class SpawnSystem
{
    private readonly Dictionary<HazardType, IHazardSpawner> _spawners = [];

    public void AddSpawner(HazardType type, IHazardSpawner spawner) => _spawners[type] = spawner;

    public IHazardSpawner GetSpawner(HazardType type) => _spawners[type];
}
