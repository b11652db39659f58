namespace Utils.Spawn;

/// <summary>Beside a spawner: decides something about each flight.</summary>
public abstract class SpawnerComponent : Component
{
    public abstract void OnCreate(GameObjectParticlesSpawner spawner);
}
