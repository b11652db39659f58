namespace Quarn.Download.AssetBundleRuntime;

/// <param name="progress">0 to 1, once a frame.</param>
public readonly record struct LoadSceneArgs(string scenePath, bool isAdditive = false, Action<float>? progress = null);

/// <summary>Loads scenes, wherever they come from.</summary>
public interface IScenesManager
{
    bool AreAllBundlesExists();

    bool IsSceneAvailable(string scenePath);

    /// <summary>Opens what the scene needs. For those who load it themselves; they call Collect afterwards.</summary>
    Task PrepareAsync(string scenePath);

    /// <summary>Closes what no open scene needs.</summary>
    void Collect();

    Task LoadAsync(LoadSceneArgs e);
}

/// <summary>Scenes that came with the program.</summary>
public class DefaultScenesManager : IScenesManager
{
    public virtual bool AreAllBundlesExists() => true;

    public virtual bool IsSceneAvailable(string scenePath) => true;

    public virtual Task PrepareAsync(string scenePath) => Task.CompletedTask;

    public virtual void Collect() { }

    public virtual Task LoadAsync(LoadSceneArgs e)
    {
        var load = Scenes.Load(e.scenePath, e.isAdditive) ?? throw new InvalidOperationException($"there is no scene '{e.scenePath}'");
        var end = new TaskCompletionSource();
        load.Completed += _ =>
        {
            if (load.Error != null)
                end.SetException(load.Error);
            else
                end.SetResult();
        };
        if (e.progress != null)
            Report(load, e.progress);
        return end.Task;
    }

    private static void Report(Operation load, Action<float> progress)
    {
        if (load.IsDone)
            return;
        progress(load.Progress);
        Loop.Post(() => Report(load, progress));
    }
}

/// <summary>Scenes that may stand in packages: those are opened first, and closed when no open scene needs them.</summary>
public sealed class AssetsBundlesScenesManager(AssetBundlesBroker broker) : DefaultScenesManager
{
    public override bool AreAllBundlesExists() => broker.AreAllBundlesExists();

    public override bool IsSceneAvailable(string scenePath) => !broker.Contains(scenePath) || broker.IsSceneAvailable(scenePath);

    public override async Task PrepareAsync(string scenePath)
    {
        broker.UnlockScenes();
        if (broker.Contains(scenePath))
            await broker.LoadBundles(scenePath);
    }

    public override void Collect() => broker.Collect();

    public override async Task LoadAsync(LoadSceneArgs e)
    {
        if (!e.isAdditive)
            await PrepareAsync(e.scenePath);
        else if (broker.Contains(e.scenePath))
            await broker.LoadBundles(e.scenePath);
        await base.LoadAsync(e);
        if (!e.isAdditive)
            Collect();
    }
}

/// <summary>The one that is used by all.</summary>
public static class SceneManagerProxy
{
    public static IScenesManager defaultInstance { get; set; } = new DefaultScenesManager();
}
