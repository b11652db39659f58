using System.Diagnostics;

namespace Sounds;

/// <summary>How loud things are, in decibels.</summary>
internal static class Levels
{
    private const int Block = Wave.Rate / 20;

    public static double Decibels(double amplitude) => 20 * Math.Log10(amplitude);

    public static double Amplitude(double decibels) => Math.Pow(10, decibels / 20);

    /// <summary>The average amplitude. Pauses don't count.</summary>
    public static double Average(float[][] channels)
    {
        double[] squares = [.. channels.SelectMany(channel => channel.Chunk(Block)).Select(block => block.Average(value => (double)value * value))];
        double pause = squares.Max() / 1000;
        return Math.Sqrt(squares.Where(square => square > pause).Average());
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
