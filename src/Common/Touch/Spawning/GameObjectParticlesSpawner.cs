using Utils.Timeline;

namespace Utils.Spawn;

public delegate void SpawnerParticleEvent(GameObjectParticlesSpawner sender, SpawnerParticleEventArgs e);

/// <summary>Filled anew for each event.</summary>
public class SpawnerParticleEventArgs
{
    public GameObjectParticle particle = null!;
}

/// <summary>Sends off objects at a steady rate, always the same few.</summary>
public class GameObjectParticlesSpawner : Component
{
    private readonly Queue<GameObjectParticle> _items = new();
    private readonly SpawnerParticleEventArgs _particleEventArgs = new();
    private ActionToken? _clock;

    /// <summary>A second.</summary>
    [FromScene] public int rateOverTime = 2;
    [FromScene] public GameObjectParticle particleProto;

    /// <summary>None: the object itself.</summary>
    [FromScene] public SceneObject? particlesRoot;

    /// <summary>No more than these are ever under way.</summary>
    [FromScene] public int capacity = 10;
    [FromScene] public bool emit;

    public event SpawnerParticleEvent? onParticleCreate;

    public event SpawnerParticleEvent? onParticleSpawn;

    public event SpawnerParticleEvent? onParticleDie;

    public event SpawnerParticleEvent? onParticleReturn;

    /// <summary>Nothing happens while all are under way.</summary>
    public void Spawn()
    {
        if (!_items.TryDequeue(out var item))
            return;
        Report(onParticleSpawn, item);
        item.OnSpawn();
    }

    public void Return(GameObjectParticle item)
    {
        _items.Enqueue(item);
        Report(onParticleReturn, item);
    }

    protected override void OnCreated()
    {
        foreach (var component in Object.GetAll<SpawnerComponent>())
            component.OnCreate(this);
        for (int i = 0; i < capacity; i++)
        {
            var item = SceneObject.Copy(particleProto, particlesRoot ?? Object);
            item.OnCreate();
            _items.Enqueue(item);
            Report(onParticleCreate, item);
            item.onDie += it => Report(onParticleDie, it);
            item.onReturn += Return;
        }
        _clock = ActionsTimeline.Post(0.5f / rateOverTime, Tick);
    }

    protected override void OnDestroyed() => _clock?.Cancel();

    private void Tick()
    {
        if (emit)
            Spawn();
        _clock = ActionsTimeline.Post(1f / rateOverTime, Tick);
    }

    private void Report(SpawnerParticleEvent? kind, GameObjectParticle item)
    {
        _particleEventArgs.particle = item;
        kind?.Invoke(this, _particleEventArgs);
    }
}
