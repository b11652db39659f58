/*
 * Publishes the game into a temporary folder, starts it seven times and reads from its error
 * output how long the first picture took. The median and the best go into the table, then the
 * folder is deleted. Publish also serves other benchmarks.
 */
using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;

namespace Bench;

/// <summary>How long a player waits for the logo: the program is published as for players and started some times.</summary>
internal static partial class FirstPicture
{
    private const int Runs = 7;

    public static void Add(Table table)
    {
        string folder = Publish("src/Game");
        double[] seconds = [.. Enumerable.Range(0, Runs).Select(_ => Seconds(folder)).Order()];
        table.Add("first picture of the published program, s from the start", string.Create(CultureInfo.InvariantCulture, $"{seconds[Runs / 2]:0.00}, best {seconds[0]:0.00}"));
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Builds a program as players get it, in a folder of its own.</summary>
    public static string Publish(string project)
    {
        // The folder belongs to the caller, who has to delete it.
        string folder = Directory.CreateTempSubdirectory().FullName;
        Run("dotnet", "publish", Path.Combine(SourceTree(), project), "-o", folder, "-v", "quiet");
        return folder;
    }

    private static double Seconds(string folder)
    {
        // Saves and picture lie within the published folder, so they vanish with it.
        string log = Run(Path.Combine(folder, "Quarn"), "--saves", Path.Combine(folder, "saves"), "--picture", Path.Combine(folder, "logo.png"), "--after", "0.01");
        // A log without the expected words leaves nothing to parse, and this throws.
        return double.Parse(Line().Match(log).Groups[1].Value, CultureInfo.InvariantCulture);
    }

    private static string Run(string program, params string[] arguments)
    {
        using var process = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardError = true })!;
        // Read to the end before waiting: a program that fills the pipe while nobody reads would
        // never exit.
        string log = process.StandardError.ReadToEnd();
        process.WaitForExit();
        return process.ExitCode == 0 ? log : throw new InvalidOperationException($"{program} failed: {log}");
    }

    private static string SourceTree()
    {
        string? folder = AppContext.BaseDirectory;
        // Goes up from the folder of the running program until one holds src/Game. Above the root
        // GetDirectoryName gives null, which ends the search.
        while (folder != null && !Directory.Exists(Path.Combine(folder, "src", "Game")))
            folder = Path.GetDirectoryName(folder);
        return folder ?? throw new DirectoryNotFoundException("The benchmark runs within the source tree");
    }

    [GeneratedRegex("First picture ([0-9.]+) s")]
    private static partial Regex Line();
}
