using Velko.Asyncs;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>Brings bacteria into play, and back to their pools when they are gone.</summary>
public sealed class BacteriasSpawner : Component
{
    private readonly List<Bacteria> _aliveBacterias = [];

    public bool allowSpawn = true;

    public event Action<Bacteria>? onDie;

    /// <summary>Since the scene began.</summary>
    public int killedCounter { get; private set; }

    public int aliveCount => _aliveBacterias.Count;

    public bool IsAlive(Bacteria bacteria) => _aliveBacterias.Contains(bacteria);

    /// <summary>It can still be caught.</summary>
    public bool IsPlaying(Bacteria bacteria) => bacteria.dieReason == BacteriaDieReason.None && IsAlive(bacteria);

    public Bacteria? FindPlaying() => _aliveBacterias.Find(IsPlaying);

    /// <summary>Takes one out of its pool. It doesn't live yet.</summary>
    public Bacteria? Spawn(BacteriasPool? pool)
    {
        if (!allowSpawn || pool == null || !pool.HasValue || pool.Query() is not { } bacteria)
            return null;
        bacteria.Object.Position = Object.Position;
        return bacteria;
    }

    /// <returns>Its life.</returns>
    public AsyncChain Run(Bacteria bacteria, AsyncBehaviourBacteria? overrideBehaviour = null)
    {
        _aliveBacterias.Add(bacteria);
        var life = bacteria.Run(overrideBehaviour);
        return Planner.Chain(Object).AddFunc(() => life).AddAction(BacteriaDie, bacteria);
    }

    public Bacteria? SpawnAndRun(BacteriasPool? pool)
    {
        var bacteria = Spawn(pool);
        if (bacteria != null)
            Run(bacteria);
        return bacteria;
    }

    public void KillAllBacterias() => ForeachAliveBacteria(bacteria => bacteria.Kill());

    /// <summary>From the newest to the oldest, so that some may go meanwhile.</summary>
    public void ForeachAliveBacteria(Action<Bacteria> action)
    {
        for (int i = _aliveBacterias.Count - 1; i >= 0; i--)
            action(_aliveBacterias[i]);
    }

    private void BacteriaDie(Bacteria bacteria)
    {
        onDie?.Invoke(bacteria);
        if (bacteria.dieReason == BacteriaDieReason.Killed)
            killedCounter++;
        bacteria.Object.Active = false;
        _aliveBacterias.Remove(bacteria);
        bacteria.pool.Return(bacteria);
    }
}
