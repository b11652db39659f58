using Quarn.Core.Asyncs;

namespace Quarn.Bootstrap.Dialogs;

/// <summary>Gives templates from a list.</summary>
public sealed class ExplicitDialogsAssetProvider(SceneObject[] dialogs) : IDialogsAssetProvider
{
    private readonly Dictionary<string, SceneObject> _dialogs = dialogs.ToDictionary(dialog => dialog.Name);

    public async Promise<SceneObject?> LoadDialog(string name) => _dialogs[name];

    public void UnloadDialog(string name) { }
}
