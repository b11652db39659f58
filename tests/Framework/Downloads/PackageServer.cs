using System.Net;
using System.Net.Sockets;
using Quarn.Download;

namespace Tests.Framework.Downloads;

/// <summary>A web server on this machine with package files. It can break off, answer wrongly, or know no parts of files.</summary>
internal sealed class PackageServer : IDisposable
{
    private readonly HttpListener _listener = new();

    public PackageServer()
    {
        using (var free = new TcpListener(IPAddress.Loopback, 0))
        {
            free.Start();
            Address = $"http://127.0.0.1:{((IPEndPoint)free.LocalEndpoint).Port}";
        }
        _listener.Prefixes.Add($"{Address}/");
        _listener.Start();
        Serve();
    }

    public string Address { get; }

    /// <summary>By their names, whatever folders the address has.</summary>
    public Dictionary<string, byte[]> Files { get; } = [];

    /// <summary>So many bytes of a package come, then the line breaks.</summary>
    public int? BreaksAfter { get; set; }

    public bool KnowsParts { get; set; } = true;

    public int? Code { get; set; }

    /// <summary>This version of the program is served no longer.</summary>
    public bool WantsNewerProgram { get; set; }

    /// <summary>Takes calls and never answers.</summary>
    public bool IsDeaf { get; set; }

    public List<string> Ranges { get; } = [];

    public void Publish(string version, params (string Name, byte[] Bytes, string[] Scenes)[] packages)
    {
        string folder = Directory.CreateTempSubdirectory("quarn-packages").FullName;
        foreach (var (name, bytes, _) in packages)
            File.WriteAllBytes(Path.Combine(folder, Path.GetFileName(name)), Files[name] = bytes);
        var manifest = new DownloadManifest(version, [.. packages.Select(it => new DownloadFileInfo(it.Name, Path.Combine(folder, Path.GetFileName(it.Name)), 1))],
            [.. packages.Select(it => new DownloadFileDependencies(it.Name, false, []))], [.. packages.Select(it => new DownloadFileScenes(it.Name, it.Scenes))]);
        Files["files.manifest"] = System.Text.Encoding.UTF8.GetBytes(manifest.ToString());
        Directory.Delete(folder, recursive: true);
    }

    public void Dispose() => _listener.Close();

    private async void Serve()
    {
        while (true)
        {
            try
            {
                Answer(await _listener.GetContextAsync().ConfigureAwait(false));
            }
            catch (Exception) when (!_listener.IsListening)
            {
                return;
            }
            catch (Exception)
            {
                // The other side has gone.
            }
        }
    }

    private void Answer(HttpListenerContext context)
    {
        string name = Uri.UnescapeDataString(context.Request.Url!.AbsolutePath.Split('/')[^1]);
        bool isPackage = name != "files.manifest" && name != "check";
        byte[] bytes = name == "check" ? [1] : Files.GetValueOrDefault(name, []);
        context.Response.StatusCode = isPackage && Code is { } code ? code : WantsNewerProgram ? 403 : 200;
        if (isPackage && IsDeaf)
            return;
        if (context.Request.Headers["Range"] is { } range)
        {
            Ranges.Add(range);
            int start = int.Parse(range.Split('=', '-')[1]);
            if (KnowsParts && Code == null)
                (context.Response.StatusCode, bytes) = (206, bytes[start..]);
        }
        context.Response.ContentLength64 = bytes.Length;
        if (isPackage && BreaksAfter is { } most && most < bytes.Length)
        {
            context.Response.OutputStream.Write(bytes, 0, most);
            context.Response.OutputStream.Flush();
            System.Threading.Thread.Sleep(100);
            context.Response.Abort();
            return;
        }
        context.Response.OutputStream.Write(bytes);
        context.Response.Close();
    }
}
