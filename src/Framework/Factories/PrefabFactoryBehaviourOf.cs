using Quarn.Core;

namespace Quarn.ZCore.Patterns.Factory;

/// <summary>The same for objects that need arguments.</summary>
public class PrefabFactoryBehaviour<TArgs, TResult> : PrefabFactoryBase<TResult> where TResult : Component, IFactoryInit<TArgs>
{
    public TResult Instantiate(TArgs args)
    {
        var instance = Copy();
        instance.Init(args);
        OnCreate(instance);
        return instance;
    }
}
