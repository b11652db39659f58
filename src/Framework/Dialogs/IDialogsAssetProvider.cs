using Quarn.Core.Asyncs;

namespace Quarn.Bootstrap.Dialogs;

/// <summary>Where the templates of dialogs come from. A template has the name of its dialog's class.</summary>
public interface IDialogsAssetProvider
{
    Promise<SceneObject?> LoadDialog(string name);

    void UnloadDialog(string name);
}
