namespace Utils.UpdateService;

/// <summary>Hands each frame and each physics step to its listeners, in the order they came.</summary>
public class UpdateServiceInternal : IUpdateListener
{
    private readonly List<IUpdateListener> _listeners = [];

    public void AddListener(IUpdateListener listener)
    {
        if (!_listeners.Contains(listener))
            _listeners.Add(listener);
    }

    public void RemoveListener(IUpdateListener listener) => _listeners.Remove(listener);

    public void ClearListeners() => _listeners.Clear();

    public void Update(float dt)
    {
        for (int i = 0; i < _listeners.Count; i++)
            _listeners[i].Update(dt);
    }

    public void FixedUpdate(float dt)
    {
        for (int i = 0; i < _listeners.Count; i++)
            _listeners[i].FixedUpdate(dt);
    }
}
