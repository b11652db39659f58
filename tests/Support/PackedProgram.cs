using System.Text;
using Quarn.ContentPackages;
using Quarn.Download;

namespace Tests;

/// <summary>A small program for players whose games are taken out into packages, as a publisher does it.</summary>
internal sealed class PackedProgram : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("quarn-packed").FullName;

    public PackedProgram() => With("version.txt", typeof(DownloadConfig).Assembly.GetName().Version!.ToString(3));

    public string Program => Path.Combine(_folder, "quarn");

    public string Bundles => Path.Combine(Program, "content", "bundles");

    private string Server => Path.Combine(_folder, "server");

    public PackedProgram With(string file, string text)
    {
        string path = Path.Combine(Program, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
        return this;
    }

    public IReadOnlyCollection<PackageContents> Pack(string description)
    {
        Directory.CreateDirectory(Path.Combine(Program, "games"));
        Directory.CreateDirectory(Path.Combine(Program, "content"));
        // Each is read once a process.
        string file = Path.Combine(_folder, $"{Guid.NewGuid()}.yaml");
        File.WriteAllText(file, description);
        return PackageWriter.Write(file, Program, Server);
    }

    /// <summary>What a web server would have.</summary>
    public void PutOn(Framework.Downloads.PackageServer server)
    {
        foreach (string file in Directory.GetFiles(Path.Combine(Server, "Release"), "*", SearchOption.AllDirectories))
            server.Files[Path.GetFileName(file)] = File.ReadAllBytes(file);
    }

    public string Report(string name) => File.ReadAllText(Path.Combine(Server, "reports", name), Encoding.UTF8);

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
