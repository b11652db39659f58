using System.Diagnostics;

namespace Sounds;

/// <summary>Writes sound files with the options of `oggenc`: quality and, where less is enough, the rate.</summary>
internal static class Ogg
{
    /// <summary>Brings the loudest value to the peak, in decibels, and writes the file.</summary>
    public static void Write(string file, string options, double peak, params float[][] channels)
    {
        float gain = (float)(Levels.Amplitude(peak) / channels.Max(channel => channel.Max(Math.Abs)));
        // A fixed serial number: an unchanged sound stays the same file.
        using var encoder = Process.Start(new ProcessStartInfo("oggenc",
            ["-Q", "-r", "-B", "16", "-C", $"{channels.Length}", "-R", $"{Wave.Rate}", "-s", "1", .. options.Split(' '), "-o", file, "-"])
        { RedirectStandardInput = true })!;
        using (var values = new BinaryWriter(encoder.StandardInput.BaseStream))
            for (int i = 0; i < channels[0].Length; i++)
                foreach (float[] channel in channels)
                    values.Write((short)(channel[i] * gain * short.MaxValue));
        encoder.WaitForExit();
        Console.WriteLine($"{Path.GetFileName(file)}  {channels[0].Length / (double)Wave.Rate:0.00} s  {new FileInfo(file).Length / 1024} KB");
    }

    /// <summary>As loud on the average as all others, in decibels, with peaks that stand out rounded off.</summary>
    public static void WriteEven(string file, string options, double average, params float[][] channels)
    {
        const float Knee = 3, Room = 2;
        float loud = (float)Levels.Average(channels);
        channels = Array.ConvertAll(channels, channel => Array.ConvertAll(channel, value => loud * Round(value / loud)));
        Write(file, options, average + Levels.Decibels(channels.Max(channel => channel.Max(Math.Abs)) / Levels.Average(channels)), channels);

        static float Round(float value) => Math.Abs(value) <= Knee ? value : Math.Sign(value) * (Knee + Room * MathF.Tanh((Math.Abs(value) - Knee) / Room));
    }
}
