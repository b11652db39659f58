using Utils.Motions;
using Utils.Motions.Core;

namespace Utils.Spawn;

/// <summary>Makes what flies touchable.</summary>
public class SpawnerComponentMotionEntry : SpawnerComponent
{
    [FromScene] public MotionGroup motionGroup;

    public override void OnCreate(GameObjectParticlesSpawner spawner) => spawner.onParticleCreate += (_, e) =>
    {
        if (e.particle.Object.Get<MotionEntry>() is { } entry)
            motionGroup.InjectEntry(entry);
    };
}
