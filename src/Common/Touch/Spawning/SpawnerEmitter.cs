using Quarn.Core;

namespace Utils.Spawn;

/// <summary>How fast, how large and how long.</summary>
public class SpawnerEmitter : SpawnerComponent
{
    [FromScene] public RangeFloat velocity = new(0.5f, 1), size = new(0.8f, 1.2f), lifetime = new(1, 2);

    public override void OnCreate(GameObjectParticlesSpawner spawner) => spawner.onParticleSpawn += (_, e) =>
    {
        var particle = e.particle.particle;
        particle.lifetime = lifetime.Random();
        particle.size = size.Random();
        particle.velocityScale = velocity.Random();
    };
}
