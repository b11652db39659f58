using System.Diagnostics;
using System.IO.Enumeration;
using System.Runtime.InteropServices;
using System.Text.RegularExpressions;

namespace Sounds;

/// <summary>Speaks the lines of a list, each "id|text". Russian text carries a + before every stressed vowel.</summary>
internal static class Voices
{
    private const double Before = 0.03, After = 0.1;
    /// <summary>What is quieter, beside the loudest value, is silence.</summary>
    private const float Silence = 0.01f;

    /// <param name="tempo">In percent. Small children listen slowly, above all to the name of a letter.</param>
    public static void Speak(string list, string voice, int tempo, string output, string only)
    {
        Directory.CreateDirectory(output);
        var lines = File.ReadLines(list).Select(line => line.Split('|')).ToDictionary(line => line[0], line => line[1]);
        Parallel.ForEach(lines.Where(line => only is "" || FileSystemName.MatchesSimpleExpression(only, line.Key)),
            line => Ogg.WriteEven($"{output}/{line.Key}.ogg", "-q 2 --resample 22050", -17, Speak(line.Value, voice, tempo)));
        // A line that is gone takes its file along.
        if (only is "")
            foreach (string file in Directory.GetFiles(output).ExceptBy(lines.Keys, Path.GetFileNameWithoutExtension))
                File.Delete(file);
    }

    private static float[] Speak(string text, string voice, int tempo)
    {
        // "Catch the letter, A!": the letter is spoken by itself, and so as slowly as where it stands alone.
        string[] parts = Regex.Split(text, @"(?<=,) (?=\S{1,4}!$)"), files = Array.ConvertAll(parts, _ => Path.GetTempFileName());
        foreach (var (part, file) in parts.Zip(files))
        {
            int rate = part.Count(char.IsLetter) switch { <= 2 => tempo * 6 / 10, < 5 => tempo * 8 / 10, _ => tempo };
            // It knows stress as an accent behind the vowel. At a + it would part the word and spell out what is left.
            Run("RHVoice-test", ["-p", voice, "-q", "max", "-r", $"{rate}", "-o", file], Regex.Replace(part, @"\+(\w)", "$1\u0301"));
        }
        // The compressor lifts every s by 3 to 8 dB: the shelf before it takes that back.
        var samples = MemoryMarshal.Cast<byte, float>(Run("sox", [.. files.SelectMany(file => new[] { "-t", "wav", file }), "-t", "f32", "-r", $"{Wave.Rate}", "-c", "1", "-",
            .. "gain -n -6 highpass 80 treble -5 6000 compand 0.02,0.3 6:-70,-70,-30,-20,-10,-10,0,-8 -2 -90 0.02".Split(' ')]));
        Array.ForEach(files, File.Delete);
        float silence = samples.ToArray().Max() * Silence;
        int first = samples.IndexOfAnyExceptInRange(-silence, silence), last = samples.LastIndexOfAnyExceptInRange(-silence, silence);
        return Wave.Fade(samples[Math.Max(0, first - (int)(Before * Wave.Rate))..Math.Min(samples.Length, last + (int)(After * Wave.Rate))].ToArray(), Before, After);
    }

    private static byte[] Run(string program, string[] arguments, string input = "")
    {
        using var process = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardInput = true, RedirectStandardOutput = true })!;
        process.StandardInput.Write(input);
        process.StandardInput.Close();
        using var output = new MemoryStream();
        process.StandardOutput.BaseStream.CopyTo(output);
        process.WaitForExit();
        return process.ExitCode == 0 ? output.ToArray() : throw new InvalidOperationException($"{program} ended with {process.ExitCode}");
    }
}
