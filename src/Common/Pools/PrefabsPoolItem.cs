namespace CoreUtils.Core.Collections;

/// <summary>A copy with what its owner wants to know about it. All its components that listen hear of its life.</summary>
public class PrefabsPoolItem<T> : IPrefabsPoolCreateListener, IPrefabsPoolSpawnListener, IPrefabsPoolDieListener
{
    private readonly List<IPrefabsPoolCreateListener> _createListeners;
    private readonly List<IPrefabsPoolSpawnListener> _spawnListeners;
    private readonly List<IPrefabsPoolDieListener> _dieListeners;

    public PrefabsPoolItem(SceneObject instance, IUserDataFactory<T> userDataFactory)
    {
        (this.instance, userData) = (instance, userDataFactory.Create());
        _createListeners = ListenersOf<IPrefabsPoolCreateListener>();
        _spawnListeners = ListenersOf<IPrefabsPoolSpawnListener>();
        _dieListeners = ListenersOf<IPrefabsPoolDieListener>();
    }

    public SceneObject instance { get; }

    public T userData { get; }

    public void OnCreate(object sender, PrefabsPoolEventArgs e) => _createListeners.ForEach(listener => listener.OnCreate(sender, e));

    public void OnSpawn(object sender, PrefabsPoolEventArgs e) => _spawnListeners.ForEach(listener => listener.OnSpawn(sender, e));

    public void OnDie(object sender, PrefabsPoolEventArgs e) => _dieListeners.ForEach(listener => listener.OnDie(sender, e));

    private List<TListener> ListenersOf<TListener>() where TListener : class
    {
        var listeners = instance.FindAll<TListener>();
        if (userData is TListener own)
            listeners.Add(own);
        return listeners;
    }
}
