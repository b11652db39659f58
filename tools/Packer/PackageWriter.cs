using Quarn.Core.App;
using Quarn.Download;
using Quarn.Download.AssetBundleRuntime;

namespace Quarn.ContentPackages;

/// <summary>Takes games out of a program into packages: what a server hands out, and what the program keeps, so that their houses can ask for them.</summary>
public static class PackageWriter
{
    private const string ManifestName = "files.manifest", Bundles = "content/bundles";

    /// <param name="description">A file with a ContentPackagesConfig.</param>
    /// <param name="program">The folder of a program for players. What has been packed leaves it.</param>
    /// <param name="server">Gets all that belongs on the server, and reports of what lies where.</param>
    public static IReadOnlyCollection<PackageContents> Write(string description, string program, string server)
    {
        var folder = new ProgramFolder(program);
        CheckIsWhole(folder, program);
        var plan = new PackingPlan(ContentPackagesConfig.Read(description), folder, Path.GetDirectoryName(Path.GetFullPath(description))!);
        string output = Path.Combine(server, nameof(BuildType.Release), DownloadConfig.GetPlatformName(), folder.Version), reports = Path.Combine(server, "reports");
        Directory.CreateDirectory(output);
        Directory.CreateDirectory(reports);
        var manifest = ListOf(plan.Packages, folder.Version, output, WritePackages(plan.Packages, output, reports));
        manifest.SaveFile(Path.Combine(output, ManifestName));

        // Last, when nothing can be lost any more.
        string bundles = folder.PathOf(Bundles);
        if (Directory.Exists(bundles))
            Directory.Delete(bundles, recursive: true);
        manifest.SaveFile(Path.Combine(bundles, ManifestName));
        foreach (var package in plan.Packages.Where(package => package.IsBuildIn))
            File.Copy(Path.Combine(output, package.FileName), Path.Combine(bundles, package.FileName));
        folder.Remove(plan.Leaving);
        return plan.Packages;
    }

    // A list without the games of an earlier one would leave their houses without games.
    private static void CheckIsWhole(ProgramFolder folder, string program)
    {
        var before = new DownloadManifest();
        before.LoadFile(folder.PathOf($"{Bundles}/{ManifestName}"));
        if (before.scenes.SelectMany(entry => entry.scenes).Except(folder.Scenes.Select(scene => AssetBundlesBroker.FormatSceneFile(ProgramFolder.NameOf(scene)))).Any())
            throw new InvalidDataException($"Games have been taken out of '{program}' already. Publish it again first");
    }

    private static BundlesVersion WritePackages(IEnumerable<PackageContents> packages, string output, string reports)
    {
        string counts = Path.Combine(reports, "versions.txt");
        var versions = BundlesVersion.FromFile(counts);
        foreach (var package in packages)
        {
            if (package.Write(output))
                versions.Increment(package.FileName);
            File.WriteAllLines(Path.Combine(reports, package.Name.Replace('_', '-') + ".txt"), package.Files.Keys);
        }
        versions.Save(counts);
        return versions;
    }

    private static DownloadManifest ListOf(IReadOnlyCollection<PackageContents> packages, string version, string output, BundlesVersion versions) => new(version,
        [.. packages.Select(it => new DownloadFileInfo(it.FileName, Path.Combine(output, it.FileName), versions.GetVersion(it.FileName)))],
        [.. packages.Select(it => new DownloadFileDependencies(it.FileName, it.IsBuildIn, [.. it.Needs.Select(needed => needed.FileName)]))],
        [.. packages.Where(it => it.Scenes.Count > 0).Select(it => new DownloadFileScenes(it.FileName, [.. it.Scenes.Select(AssetBundlesBroker.FormatSceneFile)]))]);
}
