using Velko.Asyncs;

namespace Utils.Spawn;

public delegate void GameObjectParticleEvent(GameObjectParticle sender);

/// <summary>One flight: from where, whither, how large, how long.</summary>
public class SpawnerParticle
{
    public Vector3 position;

    /// <summary>The way, one unit long.</summary>
    public Vector3 velocity;

    /// <summary>A factor.</summary>
    public float size = 1;

    /// <summary>Units a second.</summary>
    public float velocityScale;

    /// <summary>Seconds.</summary>
    public float lifetime;
}

/// <summary>A whole object that flies like a particle, so that it can be tapped, such as a bubble.</summary>
public class GameObjectParticle : Component
{
    private Vector3 _originScale;
    private AsyncChain? _lifeChain;

    /// <summary>Seconds from its end until it is gone.</summary>
    [FromScene] public float returnDelay = 0.3f;

    public event GameObjectParticleEvent? onSpawn;

    public event GameObjectParticleEvent? onDie;

    public event GameObjectParticleEvent? onReturn;

    public SpawnerParticle particle { get; } = new();

    public void OnCreate()
    {
        _originScale = Object.LocalScale;
        foreach (var component in Object.GetAll<ParticleComponent>())
            component.OnCreate(this);
        Object.Active = false;
    }

    public void OnSpawn()
    {
        Object.Active = true;
        onSpawn?.Invoke(this);
        Tween.Kill(Object);
        Object.Position = particle.position;
        Object.LocalScale = _originScale * particle.size;
        var end = particle.position + particle.velocity * (particle.velocityScale * particle.lifetime);
        Planner.Chain(Object).AddFunc(() => Life(end, particle.lifetime)).AddAction(OnDie).AddTimeout(returnDelay).AddAction(OnReturn);
    }

    public AsyncState Life(Vector3 target, float duration) => _lifeChain = Planner.Chain(Object).AddTween(LifeTween, target, duration);

    public Tween LifeTween(Vector3 target, float duration) => Tween.Move(Object, target, duration).By(Ease.Linear);

    /// <summary>Its flight ends here and now.</summary>
    public void Terminate() => _lifeChain?.Terminate();

    public void OnDie() => onDie?.Invoke(this);

    public void OnReturn()
    {
        onReturn?.Invoke(this);
        Object.Active = false;
    }
}
