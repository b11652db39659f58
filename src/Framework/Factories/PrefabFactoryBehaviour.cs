namespace Quarn.ZCore.Patterns.Factory;

/// <summary>Makes scene objects from a template, each with what it asks to be injected.</summary>
public class PrefabFactoryBehaviour<TResult> : PrefabFactoryBase<TResult> where TResult : Component
{
    public TResult Instantiate()
    {
        var instance = Copy();
        OnCreate(instance);
        return instance;
    }
}
