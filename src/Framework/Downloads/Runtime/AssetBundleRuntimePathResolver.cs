namespace Quarn.Download.AssetBundleRuntime;

public interface IAssetBundleRuntimePathResolver
{
    /// <summary>It is on this device.</summary>
    bool IsBundleExists(string bundleName);

    string GetBundlePath(string bundleName);
}

/// <summary>Packages that came with the program lie beside it, the others where they were fetched to.</summary>
public sealed class AssetBundleRuntimePathResolver(DownloadManifest manifest, string buildInPath, string downloadPath) : IAssetBundleRuntimePathResolver
{
    private readonly Dictionary<string, (string FullPath, bool IsBuildIn)> _nameToPath =
        manifest.dependencies.ToDictionary(entry => entry.name, entry => (Path.Combine(entry.isBuildIn ? buildInPath : downloadPath, entry.name), entry.isBuildIn));

    public bool IsBundleExists(string bundleName) => _nameToPath[bundleName].IsBuildIn || File.Exists(_nameToPath[bundleName].FullPath);

    public string GetBundlePath(string bundleName) => _nameToPath[bundleName].FullPath;
}
