using Quarn.Core;
using Quarn.Core.Collections;

namespace Common.Core;

/// <summary>Copies its templates in turn.</summary>
public class RingPrefabFactoryBehaviour<TArgs, T> : Component where T : Component, IFactoryInit<TArgs>
{
    [FromScene] private List<T> _prototypes = [];
    [FromScene] private SceneObject? _childRoot;
    private RingQueue<T>? _protoRing;

    public virtual T Instantiate(TArgs args)
    {
        _protoRing ??= new RingQueue<T>(_prototypes);
        var instance = SceneObject.Copy(_protoRing.Dequeue(), _childRoot);
        instance.Init(args);
        OnCreate(instance);
        return instance;
    }

    protected virtual void OnCreate(T instance) { }
}
