using System.Diagnostics;
using System.Globalization;
using System.IO.Enumeration;
using System.Runtime.InteropServices;
using System.Text;
using System.Text.RegularExpressions;

namespace Sounds;

/// <summary>Speaks the lines of a list, each "id|text". Russian text carries a + before every stressed vowel.</summary>
internal static partial class Voices
{
    private const string Pause = "pau";
    // Small children listen slowly. The pitch stays: a change costs clearness.
    private const double Tempo = 0.85, ShortTempo = 0.7, ShortSeconds = 0.3;
    private const double Before = 0.03, After = 0.1;

    public static void Speak(string list, string voice, string output, string only)
    {
        Directory.CreateDirectory(output);
        string raw = Directory.CreateTempSubdirectory().FullName;
        var lines = Lines(list, only);
        var spoken = Festival(voice, lines, raw);
        Parallel.For(0, lines.Count, i => Ogg.WriteEven($"{output}/{lines[i].Id}.ogg", "-q 2 --resample 22050", -17, Treat($"{raw}/{i}.wav", spoken[i])));
        Directory.Delete(raw, true);
        // A line that is gone takes its file along.
        if (only is "")
            foreach (string file in Directory.GetFiles(output).ExceptBy(lines.Select(line => line.Id), Path.GetFileNameWithoutExtension))
                File.Delete(file);
    }

    /// <summary>A stressed Russian vowel shows double: "oo".</summary>
    public static void PrintPhones(string list, string voice, string only)
    {
        string raw = Directory.CreateTempSubdirectory().FullName;
        var lines = Lines(list, only);
        foreach (var ((id, text), sounds) in lines.Zip(Festival(voice, lines, raw)))
            Console.WriteLine($"{id}: {text}  {string.Join(' ', sounds.Select(sound => sound.Name))}");
        Directory.Delete(raw, true);
    }

    private static List<(string Id, string Text)> Lines(string list, string only) =>
        [.. File.ReadLines(list).Select(line => line.Split('|')).ToDictionary(line => line[0], line => line[1])
            .Where(line => only is "" || FileSystemName.MatchesSimpleExpression(only, line.Key)).Select(line => (line.Key, line.Value))];

    /// <summary>Speaks each line into a file, and tells the sounds it is made of and when each ends.</summary>
    private static List<(string Name, double End)[]> Festival(string voice, List<(string Id, string Text)> lines, string raw)
    {
        string script = $"{raw}/script";
        File.WriteAllLines(script, [
            $"(voice_{voice})",
            "(define (say text file) (let ((it (utt.synth (eval (list 'Utterance 'Text text))))) (utt.save.wave it file)",
            "  (format t \"%l\\n\" (mapcar (lambda (sound) (list (item.name sound) (item.feat sound 'end))) (utt.relation.items it 'Segment)))))",
            .. lines.Select((line, index) => $"(say \"{line.Text}\" \"{raw}/{index}.wav\")")]);
        return [.. Encoding.UTF8.GetString(Run("festival", ["-b", script])).Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(line =>
            Sounds().Matches(line).Select(sound => (sound.Groups[1].Value, double.Parse(sound.Groups[2].Value, CultureInfo.InvariantCulture))).ToArray())];
    }

    private static float[] Treat(string file, (string Name, double End)[] sounds)
    {
        int first = Array.FindIndex(sounds, sound => sound.Name != Pause), last = Array.FindLastIndex(sounds, sound => sound.Name != Pause);
        double begin = first > 0 ? sounds[first - 1].End : 0, end = sounds[last].End, tempo = end - begin < ShortSeconds ? ShortTempo : Tempo;
        string treatment = string.Create(CultureInfo.InvariantCulture,
            $"gain -n -6 highpass 80 tempo -s {tempo} compand 0.02,0.3 6:-70,-70,-30,-20,-10,-10,0,-8 -2 -90 0.02");
        var samples = MemoryMarshal.Cast<byte, float>(Run("sox", [file, "-t", "f32", "-r", $"{Wave.Rate}", "-c", "1", "-", .. treatment.Split(' ')]));
        int from = Math.Max(0, (int)((begin / tempo - Before) * Wave.Rate)), to = Math.Min(samples.Length, (int)((end / tempo + After) * Wave.Rate));
        return Wave.Fade(samples[from..to].ToArray(), Before, After);
    }

    private static byte[] Run(string program, string[] arguments)
    {
        using var process = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true })!;
        using var output = new MemoryStream();
        process.StandardOutput.BaseStream.CopyTo(output);
        process.WaitForExit();
        return process.ExitCode == 0 ? output.ToArray() : throw new InvalidOperationException($"{program} ended with {process.ExitCode}");
    }

    [GeneratedRegex("\"(\\S+)\" ([0-9.]+)")]
    private static partial Regex Sounds();
}
