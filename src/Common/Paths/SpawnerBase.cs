using Quarn.Core;
using Quarn.Core.Asyncs;

namespace RodIroze.Games.StarsFigures;

/// <summary>Makes one thing after another, with a pause of random length, until it is stopped.</summary>
public abstract class SpawnerBase<T> : Component where T : class, new()
{
    /// <summary>In seconds.</summary>
    [FromScene] private RangeFloat _spawnTimeout = new(1, 2);
    [FromScene] private T _spawnArgs = new();
    [FromScene] private bool _unscaledTime;

    /// <summary>Later things follow changes.</summary>
    public T SpawnArgs => _spawnArgs;

    /// <summary>The first one comes at once.</summary>
    public void StartSpawn() => Object.Promise(SpawnCircle);

    /// <summary>What was made stays.</summary>
    public void StopSpawn() => Object.CancelPromise(SpawnCircle);

    public abstract void Spawn(T args);

    private async Promise SpawnCircle()
    {
        while (true)
        {
            Spawn(_spawnArgs);
            await Timeline.Delay(_spawnTimeout.Random(), _unscaledTime);
            await Promise.Yield();
        }
    }
}
