using System.Diagnostics;

namespace Sounds;

/// <summary>How loud things are, in decibels.</summary>
internal static class Levels
{
    /// <summary>The peak that gives the wanted average, but never above the ceiling.</summary>
    public static double PeakFor(double average, double ceiling, params float[][] channels)
    {
        double square = channels.Average(channel => channel.Average(value => (double)value * value)), peak = channels.Max(channel => channel.Max(Math.Abs));
        return Math.Min(ceiling, average + 20 * Math.Log10(peak / Math.Sqrt(square)));
    }

    public static void Print(string folder)
    {
        foreach (string file in Directory.EnumerateFiles(folder, "*.ogg", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            using var sox = Process.Start(new ProcessStartInfo("sox", [file, "-n", "stats"]) { RedirectStandardError = true })!;
            var found = sox.StandardError.ReadToEnd().Split('\n').Where(line => line.Length > 14)
                .ToLookup(line => line.Split("  ")[0], line => line[14..].Trim().Split(' ')[0]);
            Console.WriteLine($"{Path.GetRelativePath(folder, file),-32} {found["Length s"].First(),7} s  peak {found["Pk lev dB"].First(),6}  "
                + $"average {found["RMS lev dB"].First(),6}  {new FileInfo(file).Length / 1024.0,6:0.0} KB");
        }
    }
}
