namespace CoreUtils.Core.Collections;

/// <summary>The copy that has waited longest goes out first; a new one is made when none waits.</summary>
public class PrefabPoolRuntime<T>(SceneObject prototype, SceneObject? parent) : IPrefabPool<T>
{
    private readonly HashSet<PrefabsPoolItem<T>> _alive = [];
    private readonly Queue<PrefabsPoolItem<T>> _dead = [];
    private readonly PrefabsPoolEventArgs _prefabsPoolEventArgs = new();

    /// <summary>Before the first copy is made.</summary>
    public required IUserDataFactory<T> userDataFactory { get; set; }

    public PrefabsPoolItem<T> Spawn()
    {
        if (!_dead.TryDequeue(out var item))
            item = SpawnPoolItem();
        _alive.Add(item);
        item.OnSpawn(this, ArgsOf(item));
        return item;
    }

    public void Return(PrefabsPoolItem<T> item)
    {
        if (!_alive.Remove(item))
        {
            Log.Error("PrefabPoolRuntime: bastard instance", item.instance);
            if (_dead.Any(waiting => waiting.instance == item.instance))
                Log.Error("PrefabPoolRuntime: repeatedly return instance");
            return;
        }
        item.OnDie(this, ArgsOf(item));
        _dead.Enqueue(item);
    }

    private PrefabsPoolItem<T> SpawnPoolItem()
    {
        var item = new PrefabsPoolItem<T>(SceneObject.Copy(prototype, parent), userDataFactory);
        item.OnCreate(this, ArgsOf(item));
        return item;
    }

    private PrefabsPoolEventArgs ArgsOf(PrefabsPoolItem<T> item)
    {
        _prefabsPoolEventArgs.instance = item.instance;
        return _prefabsPoolEventArgs;
    }
}
