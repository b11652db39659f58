using System.IO.Compression;
using Quarn.Download;

namespace Quarn.ContentPackages;

/// <summary>One package file in the making.</summary>
public sealed class PackageContents(string name, bool isBuildIn)
{
    public string Name => name;

    public string FileName => name + ".zip";

    /// <summary>It comes with the program.</summary>
    public bool IsBuildIn => isBuildIn;

    /// <summary>Where each file lies in the package, and where it comes from.</summary>
    public SortedDictionary<string, string> Files { get; } = new(StringComparer.Ordinal);

    public List<string> Scenes { get; } = [];

    /// <summary>Packages that are opened with it.</summary>
    public HashSet<PackageContents> Needs { get; } = [];

    /// <summary>Of the file, once it is written.</summary>
    public long Size { get; private set; }

    /// <summary>The same contents give the same bytes, so that programs for several systems share them.</summary>
    /// <returns>Whether it differs from the one that was there.</returns>
    public bool Write(string folder)
    {
        string file = Path.Combine(folder, FileName), before = File.Exists(file) ? Md5Helper.GetFileHash(file) : "";
        using (var zip = new ZipArchive(File.Create(file), ZipArchiveMode.Create))
            foreach (var (place, source) in Files)
            {
                var entry = zip.CreateEntry(place);
                entry.LastWriteTime = new DateTimeOffset(2000, 1, 1, 0, 0, 0, TimeSpan.Zero);
                using var from = File.OpenRead(source);
                using var to = entry.Open();
                from.CopyTo(to);
            }
        Size = new FileInfo(file).Length;
        return Md5Helper.GetFileHash(file) != before;
    }
}
