namespace Quarn.ZCore.Patterns.Factory;

/// <summary>What all factories of scene objects have in common.</summary>
public abstract class PrefabFactoryBase<TResult> : Component where TResult : Component
{
    [FromScene] private TResult _prototype;
    [FromScene] private SceneObject? _childRoot;

    protected virtual void OnCreate(TResult instance)
    {
    }

    private protected TResult Copy() => SceneObject.Copy(_prototype, _childRoot);
}
