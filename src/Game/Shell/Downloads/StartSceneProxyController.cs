namespace Quarn.Download.AssetBundleRuntime;

/// <summary>Stands in the first scene: finds the packages of this device, and leaves for the next scene. Whatever is wrong with them, the program starts.</summary>
public sealed class StartSceneProxyController : Component, IBeforeProgram
{
    [FromScene] private DownloadConfig _downloadConfig;
    [FromScene] private bool _useAssetBundles = true;
    /// <summary>A package `config` may change the program's services.</summary>
    [FromScene] private bool _overrideProjectContext;
    /// <summary>None where something else leads on.</summary>
    [FromScene] private string _nextScenePath = "";

    public void BeforeProgram()
    {
        if (_useAssetBundles && _overrideProjectContext)
            ProjectContextInitializer.Initialize(_downloadConfig.bundlesBuildInPath);
    }

    public async Task StartWithBuildInBundles()
    {
        var manifest = await _downloadConfig.LoadBuildInAssetBundles();
        await _downloadConfig.LoadOrder();
        _downloadConfig.Use(manifest);
    }

    protected override void OnStarted() => _ = RunAsync();

    private async Task RunAsync()
    {
        try
        {
            if (_useAssetBundles)
                await StartWithBuildInBundles();
        }
        catch (Exception error)
        {
            Log.Error(error, this);
        }
        if (_nextScenePath.Length == 0)
            return;
        try
        {
            await SceneManagerProxy.defaultInstance.LoadAsync(new LoadSceneArgs(_nextScenePath));
        }
        catch (Exception error)
        {
            Log.Error(error, this);
        }
    }
}
