namespace RodIroze.Games.StarsFigures;

/// <summary>Sends one thing to catch after another on its way, and knows those that are still there.</summary>
public abstract class CatchableSpawner<T> : SpawnerBase<T> where T : CatchableSpawnArgs, new()
{
    private readonly HashSet<Catchable> _living = [];

    public sealed override void Spawn(T args)
    {
        var thing = Create(args);
        thing.Die += it => _living.Remove(it);
        _living.Add(thing);
    }

    protected abstract Catchable Create(T args);

    /// <summary>Whoever is still on its way leaves.</summary>
    protected void FinishAll()
    {
        foreach (var thing in _living)
            thing.Finish();
    }
}
