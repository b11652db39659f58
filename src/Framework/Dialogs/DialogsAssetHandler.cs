using Quarn.Core.Asyncs;

namespace Quarn.Bootstrap.Dialogs;

/// <summary>A dialog's template, shared by all dialogs made from it. Each of them disposes it once.</summary>
public sealed class DialogsAssetHandler(string name, Promise<SceneObject?> loading) : IDisposable
{
    /// <summary>Nobody needs the template any more.</summary>
    public event Action<DialogsAssetHandler>? Disposed;

    public string Name => name;

    public SceneObject? Asset { get; private set; }

    public int Count { get; private set; }

    /// <summary>Whoever waits holds the template from now on.</summary>
    public async Promise WaitLoading()
    {
        Count++;
        Asset ??= await loading ?? throw new FileNotFoundException($"There is no template of the dialog '{name}'");
    }

    public void Dispose()
    {
        Count--;
        if (Count == 0)
            Disposed?.Invoke(this);
    }
}
