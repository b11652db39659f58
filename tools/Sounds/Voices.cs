using System.Diagnostics;
using System.IO.Enumeration;
using System.Runtime.InteropServices;

namespace Sounds;

/// <summary>Speaks the lines of a list, each "id|text". Russian text carries a + before every stressed vowel.</summary>
internal static class Voices
{
    // A little slower, quiet parts lifted a little. The pitch stays: a change costs clearness.
    private static readonly string[] s_treatment =
        "gain -n -6 highpass 80 tempo -s 0.85 compand 0.02,0.3 6:-70,-70,-30,-20,-10,-10,0,-8 -2 -90 0.02".Split(' ');

    public static void Speak(string list, string voice, string output, string only)
    {
        Directory.CreateDirectory(output);
        string raw = Directory.CreateTempSubdirectory().FullName;
        var lines = Lines(list, only);
        Festival(voice, lines.Select((line, index) => $"(utt.save.wave (utt.synth (Utterance Text \"{line.Text}\")) \"{raw}/{index}.wav\")"));
        for (int i = 0; i < lines.Count; i++)
        {
            byte[] bytes = Run("sox", [$"{raw}/{i}.wav", "-t", "f32", "-r", $"{Wave.Rate}", "-c", "1", "-", .. s_treatment]);
            float[] samples = MemoryMarshal.Cast<byte, float>(bytes).ToArray();
            float edge = samples.Max(Math.Abs) * 0.01f;
            int first = Math.Max(0, Array.FindIndex(samples, value => Math.Abs(value) > edge) - Wave.Rate * 3 / 100);
            int last = Math.Min(samples.Length, Array.FindLastIndex(samples, value => Math.Abs(value) > edge) + Wave.Rate * 8 / 100);
            Ogg.Write($"{output}/{lines[i].Id}.ogg", 2, Levels.PeakFor(-18, -1.5, samples[first..last]), samples[first..last]);
        }
        Directory.Delete(raw, true);
    }

    /// <summary>A stressed Russian vowel shows double: "oo".</summary>
    public static void PrintPhones(string list, string voice, string only) => Console.WriteLine(System.Text.Encoding.UTF8.GetString(
        Festival(voice, Lines(list, only).Select(line =>
            $"(begin (set! u (utt.synth (Utterance Text \"{line.Text}\"))) (format t \"%s  %l\\n\" \"{line.Id}: {line.Text}\" (mapcar item.name (utt.relation.items u 'Segment))))"))));

    private static List<(string Id, string Text)> Lines(string list, string only) =>
        [.. File.ReadLines(list).Where(line => line.Contains('|')).Select(line => line.Split('|')).Where(line => only is "" || FileSystemName.MatchesSimpleExpression(only, line[0])).Select(line => (line[0], line[1]))];

    private static byte[] Festival(string voice, IEnumerable<string> commands)
    {
        string script = Path.GetTempFileName();
        File.WriteAllLines(script, commands.Prepend($"(voice_{voice})"));
        byte[] output = Run("festival", ["-b", script]);
        File.Delete(script);
        return output;
    }

    private static byte[] Run(string program, string[] arguments)
    {
        using var process = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true })!;
        using var output = new MemoryStream();
        process.StandardOutput.BaseStream.CopyTo(output);
        process.WaitForExit();
        return process.ExitCode == 0 ? output.ToArray() : throw new InvalidOperationException($"{program} ended with {process.ExitCode}");
    }
}
