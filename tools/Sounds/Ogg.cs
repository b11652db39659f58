using System.Diagnostics;

namespace Sounds;

internal static class Ogg
{
    /// <summary>Brings the loudest value to the peak, in decibels, and writes the file.</summary>
    public static void Write(string file, int quality, double peak, params float[][] channels)
    {
        float gain = (float)Math.Pow(10, peak / 20) / channels.Max(channel => channel.Max(Math.Abs));
        // A fixed serial number: an unchanged sound stays the same file.
        var encoder = Process.Start(new ProcessStartInfo("oggenc",
            ["-Q", "-r", "-B", "16", "-C", $"{channels.Length}", "-R", $"{Wave.Rate}", "-q", $"{quality}", "-s", "1", "-o", file, "-"]) { RedirectStandardInput = true })!;
        using (var values = new BinaryWriter(encoder.StandardInput.BaseStream))
            for (int i = 0; i < channels[0].Length; i++)
                foreach (float[] channel in channels)
                    values.Write((short)(channel[i] * gain * short.MaxValue));
        encoder.WaitForExit();
        Console.WriteLine($"{Path.GetFileName(file)}  {channels[0].Length / (double)Wave.Rate:0.00} s  {new FileInfo(file).Length / 1024} KB");
    }
}
