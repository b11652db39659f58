using System.Globalization;
using MeltySynth;

namespace Sounds;

/// <summary>
/// Notes as text, played by the instruments of a sound font. "e5:2 g5 -:4 c4+e4+g4:8" is name, octave and length in eighths, 1 if left out; '-' rests.
/// </summary>
internal sealed class Score(SoundFont font, double tempo)
{
    private const string Names = "c d ef g a b";
    private readonly List<(double At, int Channel, int Key, int Loud)> _events = [];
    private readonly List<int> _instruments = [];

    public double Seconds { get; private set; }

    private double Eighth => 30 / tempo;

    public Score Part(int instrument, int loud, string notes)
    {
        int channel = _instruments.Count;
        _instruments.Add(instrument);
        double at = 0;
        foreach (string word in notes.Split([' ', '\n', '|'], StringSplitOptions.RemoveEmptyEntries))
        {
            string[] parts = word.Split(':');
            double length = parts.Length > 1 ? double.Parse(parts[1], CultureInfo.InvariantCulture) : 1;
            foreach (string name in parts[0].Split('+').Where(name => name != "-"))
            {
                int key = 12 * (name[^1] - '0' + 1) + Names.IndexOf(name[0]);
                _events.Add((at * Eighth, channel, key, loud));
                _events.Add(((at + length * 0.95) * Eighth, channel, key, 0));
            }
            at += length;
        }
        Seconds = Math.Max(Seconds, at * Eighth);
        return this;
    }

    /// <summary>Broken chords and a bass under the tune, one chord a bar: "c am f g".</summary>
    /// <param name="pattern">Which note of the chord each eighth plays.</param>
    public Score Accompany(int instrument, int bass, int loud, string chords, string pattern = "0 2 1 2 3 2 1 2")
    {
        var bars = chords.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(chord =>
        {
            int root = 48 + Names.IndexOf(chord[0]);
            return new[] { root, root + (chord.EndsWith('m') ? 3 : 4), root + 7, root + 12 };
        }).ToList();
        Part(instrument, loud, string.Join(' ', bars.SelectMany(bar => pattern.Split(' ').Select(note => Name(bar[note[0] - '0'])))));
        return Part(bass, loud + 10, string.Join(' ', bars.Select(bar => $"{Name(bar[0] - 12)}:4 {Name(bar[2] - 12)}:4")));
    }

    /// <summary>Played once, with room to ring out.</summary>
    public float[][] Once(double ring)
    {
        var sides = Render(_events, Seconds + ring);
        int fade = Wave.Rate / 10;
        foreach (float[] side in sides)
            for (int i = 0; i < fade; i++)
                side[^(i + 1)] *= i / (float)fade;
        return sides;
    }

    /// <summary>Played twice, of which the second round is kept: so the end rings into the beginning without a gap.</summary>
    public float[][] Loop()
    {
        int round = (int)(Seconds * Wave.Rate);
        var sides = Render([.. _events, .. _events.Select(note => note with { At = note.At + Seconds })], 2 * Seconds);
        return [.. sides.Select(side => side[round..(2 * round)])];
    }

    private static string Name(int key)
    {
        int note = key % 12;
        return Names[note] != ' ' ? $"{Names[note]}{key / 12 - 1}" : throw new NotSupportedException("Only chords of white keys");
    }

    private float[][] Render(List<(double At, int Channel, int Key, int Loud)> events, double seconds)
    {
        var synthesizer = new Synthesizer(font, new SynthesizerSettings(Wave.Rate) { EnableReverbAndChorus = true });
        for (int channel = 0; channel < _instruments.Count; channel++)
            synthesizer.ProcessMidiMessage(channel, 0xC0, _instruments[channel], 0);
        float[] left = new float[(int)(seconds * Wave.Rate)], right = new float[left.Length];
        int done = 0;
        foreach (var (at, channel, key, loud) in events.OrderBy(note => note.At).ThenBy(note => note.Loud))
        {
            int until = Math.Min(left.Length, (int)(at * Wave.Rate));
            synthesizer.Render(left.AsSpan(done..until), right.AsSpan(done..until));
            done = until;
            if (loud > 0)
                synthesizer.NoteOn(channel, key, loud);
            else
                synthesizer.NoteOff(channel, key);
        }
        synthesizer.Render(left.AsSpan(done), right.AsSpan(done));
        return [left, right];
    }
}
