using Quarn.Core.Asyncs;

namespace Quarn.Bootstrap.Dialogs;

/// <summary>Loads templates when they are asked for. `pathPattern` has {0} in place of the dialog's name.</summary>
public sealed class AddressableDialogsAssetProvider(string pathPattern) : IDialogsAssetProvider
{
    private readonly Dictionary<string, Operation<SceneObject>> _dialogsCache = [];

    public async Promise<SceneObject?> LoadDialog(string name)
    {
        var handle = Assets.Load<SceneObject>(string.Format(pathPattern, name));
        _dialogsCache[name] = handle;
        await handle.ToPromise();
        return handle.Result;
    }

    public void UnloadDialog(string name)
    {
        if (_dialogsCache.Remove(name, out var handle))
            handle.Release();
    }
}
