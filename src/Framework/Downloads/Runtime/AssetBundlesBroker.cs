namespace Quarn.Download.AssetBundleRuntime;

/// <summary>Opens the packages that a scene needs before it is loaded, and closes those that no open scene needs.</summary>
public sealed class AssetBundlesBroker
{
    private const string assetsPath = "Assets", SceneExtension = ".unity";

    private readonly IAssetBundleRuntimePathResolver _pathResolver;
    private readonly Dictionary<string, SceneRuntimeInfo> _scenes = [];
    private readonly Dictionary<string, AssetBundleRuntimeInfo> _bundles = [];
    private readonly AssetBundleDependencyResolver _dependencyResolver = new();
    private readonly HashSet<SceneRuntimeInfo> _lockedScenes = [];

    public AssetBundlesBroker(DownloadManifest manifest, IAssetBundleRuntimePathResolver pathResolver)
    {
        _pathResolver = pathResolver;
        foreach (var file in manifest.files)
            _bundles.Add(file.name, new AssetBundleRuntimeInfo(file.name));
        foreach (var entry in manifest.scenes)
            foreach (string path in entry.scenes)
                _scenes.Add(path, new SceneRuntimeInfo(path, _bundles[entry.name]));
        foreach (var entry in manifest.dependencies)
            foreach (string needed in entry.directDependencies)
                _dependencyResolver.AddDependency(_bundles[entry.name], _bundles[needed]);
    }

    /// <summary>Scenes that came with the program stand in no package.</summary>
    public bool Contains(string scenePath) => _scenes.ContainsKey(FormatSceneFile(scenePath));

    public async Task LoadBundles(string scenePath)
    {
        var scene = SceneOf(scenePath);
        LockScene(scene);
        foreach (var bundle in BundlesOf(scene))
            await bundle.Load(_pathResolver);
    }

    public void UnlockScenes() => _lockedScenes.Clear();

    public void UnlockScene(string scenePath)
    {
        if (_scenes.TryGetValue(FormatSceneFile(scenePath), out var scene))
            _lockedScenes.Remove(scene);
        else
            Log.Warning($"no scene {FormatSceneFile(scenePath)} in scenes map");
    }

    public void LockScene(SceneRuntimeInfo scene) => _lockedScenes.Add(scene);

    public void Collect()
    {
        var locked = _lockedScenes.SelectMany(BundlesOf).ToHashSet();
        foreach (var bundle in _bundles.Values)
            if (!locked.Contains(bundle))
                bundle.Unload();
    }

    public bool AreAllBundlesExists() => _scenes.Values.All(IsAvailable);

    public bool IsSceneAvailable(string scenePath) => IsAvailable(SceneOf(scenePath));

    /// <summary>Manifests name scenes by a whole path.</summary>
    public static string FormatSceneFile(string scenePath) =>
        scenePath.StartsWith(assetsPath, StringComparison.Ordinal) ? scenePath : $"{assetsPath}/{scenePath.Replace('\\', '/')}{SceneExtension}";

    // Its own alone would open a scene without its pictures.
    private bool IsAvailable(SceneRuntimeInfo scene) => BundlesOf(scene).All(bundle => bundle.IsBundleExists(_pathResolver));

    /// <summary>What its package needs comes first, the package itself last.</summary>
    // A new one each time: while one scene's packages are opened, another may be asked for.
    private Stack<AssetBundleRuntimeInfo> BundlesOf(SceneRuntimeInfo scene)
    {
        var bundles = new Stack<AssetBundleRuntimeInfo>();
        _dependencyResolver.BuildDependencyStack(scene.bundleInfo, bundles);
        return bundles;
    }

    private SceneRuntimeInfo SceneOf(string scenePath)
    {
        string path = FormatSceneFile(scenePath);
        if (_scenes.TryGetValue(path, out var scene))
            return scene;
        Log.Warning($"no scene {path} in scenes map");
        throw new KeyNotFoundException(path);
    }
}

/// <summary>A scene and the package that holds it.</summary>
public sealed record SceneRuntimeInfo(string path, AssetBundleRuntimeInfo bundleInfo);
