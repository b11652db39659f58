namespace Utils.Spawn;

/// <summary>Beside a flying object: what else happens to it.</summary>
public abstract class ParticleComponent : Component
{
    public abstract void OnCreate(GameObjectParticle particle);
}

public class ParticleAnimatorTrigger : ParticleComponent
{
    [FromScene] public Animator animator;
    [FromScene] public string triggerSpawnName = "Spawn", triggerDieName = "Die";

    public override void OnCreate(GameObjectParticle particle)
    {
        particle.onSpawn += _ => animator.Trigger(triggerSpawnName);
        particle.onDie += _ => animator.Trigger(triggerDieName);
    }
}
