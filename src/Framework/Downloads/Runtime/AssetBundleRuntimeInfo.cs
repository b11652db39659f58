using AssetBundles;

namespace Quarn.Download.AssetBundleRuntime;

/// <summary>A package that may be open.</summary>
public sealed class AssetBundleRuntimeInfo(string name)
{
    private Package? _bundle;

    public string name { get; } = name;

    public bool IsBundleExists(IAssetBundleRuntimePathResolver pathResolver) => pathResolver.IsBundleExists(name);

    public async Task Load(IAssetBundleRuntimePathResolver pathResolver) => _bundle ??= await AssetBundleUtils.OpenAsync(pathResolver.GetBundlePath(name));

    public void Unload()
    {
        if (_bundle == null)
            return;
        _bundle.Close();
        _bundle = null;
    }
}
