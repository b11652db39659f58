using Quarn.Core.Asyncs;

namespace Quarn.Bootstrap.Dialogs;

/// <summary>Keeps the templates of dialogs while they are in use.</summary>
public sealed class DialogsAssetsHandler(IDialogsAssetProvider assetProvider)
{
    private readonly Dictionary<string, DialogsAssetHandler> _assetsCache = [];

    /// <summary>The caller disposes the handler when its dialog is gone.</summary>
    public async Promise<DialogsAssetHandler> LoadDialogAsset(string name)
    {
        if (!_assetsCache.TryGetValue(name, out var handler))
        {
            handler = new DialogsAssetHandler(name, assetProvider.LoadDialog(name));
            handler.Disposed += Unload;
            _assetsCache[name] = handler;
        }
        try
        {
            await handler.WaitLoading();
            return handler;
        }
        catch
        {
            // The next request tries again instead of waiting for a load that has failed.
            _assetsCache.Remove(name);
            throw;
        }
    }

    private void Unload(DialogsAssetHandler handler)
    {
        _assetsCache.Remove(handler.Name);
        assetProvider.UnloadDialog(handler.Name);
    }
}
