using Velko.Asyncs;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>Brings bacteria into play, and back to their pools when they are gone.</summary>
public sealed class BacteriasSpawner : Component
{
    private readonly List<Bacteria> _aliveBacterias = [];

    public bool allowSpawn = true;

    public event Action<Bacteria>? onDie;

    public int killedCounter { get; private set; }

    public int aliveCount => _aliveBacterias.Count;

    public Bacteria? SpawnAndRun(BacteriasPool? pool)
    {
        if (!allowSpawn || pool == null || !pool.HasValue || pool.Query() is not { } bacteria)
            return null;
        bacteria.Object.Position = Object.Position;
        _aliveBacterias.Add(bacteria);
        Planner.Chain(Object).AddFunc(bacteria.Run).AddAction(BacteriaDie, bacteria, pool);
        return bacteria;
    }

    public bool IsAlive(Bacteria bacteria) => _aliveBacterias.Contains(bacteria);

    public void KillAllBacterias()
    {
        for (int i = _aliveBacterias.Count - 1; i >= 0; i--)
            _aliveBacterias[i].behaviour.ReportKill(default);
    }

    /// <summary>From the newest to the oldest, so that some may go meanwhile.</summary>
    public void ForeachAliveBacteria(Action<Bacteria> action)
    {
        for (int i = _aliveBacterias.Count - 1; i >= 0; i--)
            action(_aliveBacterias[i]);
    }

    private void BacteriaDie(Bacteria bacteria, BacteriasPool pool)
    {
        if (bacteria.dieReason == BacteriaDieReason.Killed)
            killedCounter++;
        onDie?.Invoke(bacteria);
        bacteria.Object.Active = false;
        _aliveBacterias.Remove(bacteria);
        pool.Return(bacteria);
    }
}
