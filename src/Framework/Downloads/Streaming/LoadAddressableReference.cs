using Quarn.Core.Asyncs;

namespace Utils.Streaming;

/// <summary>Something that is loaded by its address and held until it is unloaded.</summary>
public sealed class LoadAddressableReference<T>(string path) where T : EngineObject
{
    private Operation<T>? _handle;

    public bool AddressableResourceExists() => Assets.Has<T>(path);

    /// <summary>None when there is nothing to load.</summary>
    public Promise<T?> Load()
    {
        _handle = Assets.Load<T>(path);
        return WaitComplete();
    }

    /// <summary>What Load has begun. Any number of callers may wait.</summary>
    public async Promise<T?> WaitComplete()
    {
        while (_handle is { IsDone: false })
            await Promise.Yield();
        return _handle?.Result;
    }

    public void Unload() => _handle?.Release();
}
