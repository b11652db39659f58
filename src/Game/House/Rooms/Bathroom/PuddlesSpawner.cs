using Utils.Timeline;

namespace Zuraverov.Bathroom.Puddles;

/// <summary>Lets puddles come and grow under those who are wet.</summary>
public sealed class PuddlesSpawner : Component
{
    // Nobody drips from a chair, or through the ceiling.
    private const float Near = 0.5f;

    private readonly Queue<PuddlesSpawnerItem> _puddlesPool = [];
    private readonly List<PuddlesSpawnerItem> _allPuddles = [];
    private readonly List<PuddlesSpawnPosition> _spawnPositions = [];

    [FromScene] public float spawnTimeout = 0.5f;
    [FromScene] public int poolSize = 32;
    [FromScene] public PuddlesSpawnerItem puddleProto;

    public void AddSpawnPosition(SceneObject transform)
    {
        if (_spawnPositions.Exists(it => it.transform == transform))
            return;
        var position = new PuddlesSpawnPosition(transform);
        _spawnPositions.Add(position);
        position.RestartTimer(spawnTimeout, Spawn);
    }

    public void RemoveSpawnPosition(SceneObject transform) => _spawnPositions.RemoveAll(it =>
    {
        if (it.transform != transform)
            return false;
        it.CancelTimer();
        return true;
    });

    protected override void OnCreated()
    {
        for (int i = 0; i < poolSize; i++)
        {
            var puddle = SceneObject.Copy(puddleProto, Object);
            _puddlesPool.Enqueue(puddle);
            _allPuddles.Add(puddle);
        }
    }

    protected override void OnDestroyed() => _spawnPositions.ForEach(it => it.CancelTimer());

    private void Spawn(PuddlesSpawnPosition position)
    {
        var place = position.transform.Position;
        if (MathF.Abs(place.Y - Object.Position.Y) < Near)
        {
            place.Y = Object.Position.Y;
            if (_allPuddles.Find(it => it.isPuddleActive && it.Contains(place)) is { } under)
                under.MakeLarger();
            else if (_puddlesPool.TryDequeue(out var puddle))
            {
                puddle.Spawn(place);
                _puddlesPool.Enqueue(puddle);
            }
        }
        position.RestartTimer(spawnTimeout, Spawn);
    }
}

/// <summary>Somebody wet.</summary>
public sealed class PuddlesSpawnPosition(SceneObject transform)
{
    private ActionToken? _actionToken;

    public SceneObject transform { get; } = transform;

    public void RestartTimer(float timeout, Action<PuddlesSpawnPosition> action)
    {
        CancelTimer();
        _actionToken = ActionsTimeline.Post(timeout, action, this);
    }

    public void CancelTimer() => _actionToken?.Cancel();
}
