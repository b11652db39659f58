using Quarn.Download.AssetBundleRuntime;

namespace AssetBundles;

/// <summary>Until a manifest is known: packages that came with the program.</summary>
public sealed class DefaultAssetBundleRuntimePathResolver : IAssetBundleRuntimePathResolver
{
    public bool IsBundleExists(string bundleName) => true;

    public string GetBundlePath(string bundleName) => Path.Combine(Folders.Content, "bundles", bundleName);
}
