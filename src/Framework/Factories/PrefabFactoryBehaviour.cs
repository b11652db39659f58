namespace Quarn.ZCore.Patterns.Factory;

/// <summary>Makes scene objects from a template, each with what it asks to be injected.</summary>
public class PrefabFactoryBehaviour<TResult> : Component where TResult : Component
{
    [FromScene] private TResult _prototype;
    [FromScene] private SceneObject? _childRoot;

    public TResult Instantiate()
    {
        var instance = Copy();
        OnCreate(instance);
        return instance;
    }

    protected virtual void OnCreate(TResult instance)
    {
    }

    private protected TResult Copy() => SceneObject.Copy(_prototype, _childRoot);
}
