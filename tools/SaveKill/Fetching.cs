using System.Diagnostics;
using System.Security.Cryptography;
using Quarn.Download;
using Tests.Framework.Downloads;

namespace SaveKill;

/// <summary>Kills the program at random moments while it fetches packages, starts it again, and looks whether all that counts as fetched is whole.</summary>
internal static class Fetching
{
    public const string Argument = "packages";
    private const string Child = "child", Begun = "begun";
    private const int Packages = 6, Size = 2_000_000;

    public static int Run(string[] arguments)
    {
        if (arguments is [Child, var saves, var address])
            Fetch(saves, address);
        int kills = arguments.Length > 0 ? int.Parse(arguments[0]) : 200, damaged = 0, whole = 0;
        using var server = new PackageServer();
        // A package may be newer than the list that names it, but never half of one and half of the other.
        var published = new HashSet<string>();
        string place = Directory.CreateTempSubdirectory().FullName;
        for (int i = 0; i < kills; i++)
        {
            // Now and then there is a new version of some.
            if (i % 5 == 0)
            {
                server.Publish("1.4.27", [.. Enumerable.Range(0, Packages).Select(package => ($"game-{package}.zip", RandomNumberGenerator.GetBytes(Size), Array.Empty<string>()))]);
                published.UnionWith(server.Files.Values.Select(bytes => Convert.ToBase64String(MD5.HashData(bytes))));
            }
            KillOne(place, server.Address);
            Folders.Reset(place);
            var manifest = new DownloadConfig().LoadLocalManifest();
            foreach (var file in manifest.files)
                damaged += published.Contains(Md5Helper.GetFileHash(Path.Combine(DownloadConfig.bundlesDownloadPath, file.name))) ? 0 : 1;
            whole += manifest.isEmpty ? 0 : 1;
        }
        Directory.Delete(place, true);
        Console.WriteLine($"killed {kills} times while packages came: {whole} times all had come before, {damaged} files damaged");
        return damaged;
    }

    private static void KillOne(string saves, string address)
    {
        using var program = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, [Argument, Child, saves, address]) { RedirectStandardOutput = true, RedirectStandardError = true })!;
        program.ErrorDataReceived += (_, _) => { };
        program.BeginErrorReadLine();
        while (program.StandardOutput.ReadLine() != Begun)
            if (program.HasExited)
                throw new InvalidOperationException("The program has ended by itself");
        System.Threading.Thread.Sleep(TimeSpan.FromSeconds(Random.Shared.NextDouble() * 3));
        program.Kill();
        program.WaitForExit();
    }

    /// <summary>Again and again, until somebody ends the process.</summary>
    private static void Fetch(string saves, string address)
    {
        string data = Directory.CreateDirectory(Path.Combine(saves, "data")).FullName;
        File.WriteAllText(Path.Combine(data, "TestInternet.asset.yaml"), $"CheckInternetConfig: {{ checkInternetUrl: \"{address}/check\" }}");
        File.WriteAllText(Path.Combine(data, "TestBuild.asset.yaml"), "BuildInfo: { major: 1, minor: 4, internalBuildIndex: 27 }");
        File.WriteAllText(Path.Combine(data, "TestDownloads.asset.yaml"), $"DownloadConfig: {{ bundlesUri: \"{address}\", checkInternetConfig: TestInternet, buildInfo: TestBuild }}");
        DataFiles.AddFolder(data);
        using var host = Host.Start("Meadow", window: false, saves, width: 64, height: 36, draws: false);
        var config = Assets.Get<DownloadConfig>("TestDownloads")!;
        // As at every start.
        Wait(config.LoadBuildInAssetBundles());
        Console.WriteLine(Begun);
        while (true)
            Wait(config.DownloadAssetBundles());

        void Wait(Task work)
        {
            while (!work.IsCompleted)
                host.Tick();
            work.GetAwaiter().GetResult();
        }
    }
}
