using System.IO.Compression;
using Quarn.Download;
using Quarn.Download.AssetBundleRuntime;

namespace Quarn.ContentPackages;

/// <summary>Makes packages from folders of games, and the manifest that lists them, as a server or a build has them.</summary>
public static class PackageWriter
{
    private const string SceneEnding = ".scene.yaml", Versions = "versions.txt";

    /// <summary>Only data goes along, never code.</summary>
    public static void Write(string output, string version, params string[] folders)
    {
        Directory.CreateDirectory(output);
        string counts = Path.Combine(output, Versions);
        var versions = BundlesVersion.FromFile(counts);
        var names = folders.Select(folder => $"{new DirectoryInfo(folder).Name.ToLowerInvariant()}.zip").ToArray();
        for (int i = 0; i < folders.Length; i++)
        {
            Pack(folders[i], Path.Combine(output, names[i]));
            versions.Increment(names[i]);
        }
        versions.Save(counts);
        new DownloadManifest(version, [.. names.Select(name => new DownloadFileInfo(name, Path.Combine(output, name), versions.GetVersion(name)))],
            [.. names.Select(name => new DownloadFileDependencies(name, isBuildIn: false, []))],
            [.. names.Zip(folders, (name, folder) => new DownloadFileScenes(name, ScenesOf(folder)))]).SaveFile(Path.Combine(output, "files.manifest"));
    }

    private static void Pack(string folder, string file)
    {
        File.Delete(file);
        using var zip = ZipFile.Open(file, ZipArchiveMode.Create);
        foreach (string data in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
            if (Path.GetExtension(data) is not (".cs" or ".dll" or ".csproj"))
                zip.CreateEntryFromFile(data, Path.GetRelativePath(folder, data).Replace('\\', '/'));
    }

    private static string[] ScenesOf(string folder) =>
        [.. Directory.EnumerateFiles(folder, "*" + SceneEnding, SearchOption.AllDirectories).Select(file => AssetBundlesBroker.FormatSceneFile(Path.GetFileName(file)[..^SceneEnding.Length]))];
}
