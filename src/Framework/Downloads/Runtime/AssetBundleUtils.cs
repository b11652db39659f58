using Quarn.Download.AssetBundleRuntime;

namespace AssetBundles;

/// <summary>Packages by name.</summary>
public static class AssetBundleUtils
{
    public const string defaultBundleName = "default", configBundleName = "config";

    /// <summary>Where they lie. Another one takes over once it is known which there are.</summary>
    public static IAssetBundleRuntimePathResolver pathResolver { get; set; } = new DefaultAssetBundleRuntimePathResolver();

    /// <summary>The open one, or the one in its file; none when that can't be read.</summary>
    public static async Task<Package?> GetAssetBundleAsync(string name)
    {
        foreach (var open in Package.Opened)
            if (open.AssetName == Path.GetFileNameWithoutExtension(name))
                return open;
        try
        {
            return await OpenAsync(pathResolver.GetBundlePath(name));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    /// <exception cref="IOException">The disk has no room to unpack it.</exception>
    internal static Task<Package?> OpenAsync(string file)
    {
        if (!File.Exists(file) && !Directory.Exists(file))
            return Task.FromResult<Package?>(null);
        var end = new TaskCompletionSource<Package?>();
        var operation = Package.Open(file);
        operation.Completed += _ =>
        {
            if (operation.Error is IOException or UnauthorizedAccessException)
                end.SetException(operation.Error);
            else
                end.SetResult(operation.Result);
        };
        return end.Task;
    }
}
