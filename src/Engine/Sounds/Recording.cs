using System.Globalization;

namespace Engine;

/// <summary>
/// Writes down what a visit sounds like, with or without a sound card: everything mixed in a WAV file, and beside it a list of sounds and touches.
/// </summary>
public sealed class Recording : IDisposable
{
    private const int Rate = 44100;
    private readonly string _file;
    private readonly List<float> _mix = [];
    private readonly List<RecordedSound> _sounds = [];
    private readonly List<(float At, string Text)> _touches = [];
    private Pointer[] _fingers = [];

    public Recording(string file)
    {
        _file = file;
        SoundDevice.Recording = this;
    }

    internal IReadOnlyList<RecordedSound> Sounds => _sounds;

    private float Now => _mix.Count / 2f / Rate;

    public void Dispose()
    {
        SoundDevice.Recording = null;
        WriteMix();
        float peak = _mix.Count > 0 ? _mix.Max(MathF.Abs) : 0;
        File.WriteAllLines(Path.ChangeExtension(_file, ".txt"), [
            .. _sounds.Select(sound => (sound.At, Text: sound.ToString())).Concat(_touches).OrderBy(line => line.At)
                .Select(line => string.Create(CultureInfo.InvariantCulture, $"{line.At,8:0.00}  {line.Text}")),
            string.Create(CultureInfo.InvariantCulture, $"Loudest {RecordedSound.Decibels(peak):0.0} dB, {_mix.Count(value => MathF.Abs(value) > 1)} values too loud")]);
    }

    /// <summary>To be called after the speakers have moved on.</summary>
    internal void Frame(float seconds)
    {
        NoteTouches();
        foreach (var speaker in SoundDevice.Busy)
            foreach (var playback in speaker.Playbacks)
                if (playback.IsHeard && !_sounds.Exists(sound => sound.Playback == playback))
                    _sounds.Add(new RecordedSound(playback, speaker.Group ?? SoundGroup.Effects, Now));
        int start = _mix.Count, count = (int)MathF.Round(seconds * Rate);
        _mix.AddRange(new float[2 * count]);
        foreach (var sound in _sounds)
            sound.AddTo(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_mix)[start..], Rate);
    }

    private void NoteTouches()
    {
        foreach (var finger in Pointers.Down.Except(_fingers))
            _touches.Add((Now, $"press      {finger.Pressed?.Path}"));
        foreach (var finger in _fingers.Except(Pointers.Down))
            _touches.Add((Now, "release"));
        _fingers = [.. Pointers.Down];
    }

    private void WriteMix()
    {
        using var wave = new BinaryWriter(File.Create(_file));
        int bytes = _mix.Count * sizeof(short);
        wave.Write("RIFF"u8);
        wave.Write(36 + bytes);
        wave.Write("WAVEfmt "u8);
        wave.Write(16);
        wave.Write((short)1);
        wave.Write((short)2);
        wave.Write(Rate);
        wave.Write(Rate * 2 * sizeof(short));
        wave.Write((short)(2 * sizeof(short)));
        wave.Write((short)16);
        wave.Write("data"u8);
        wave.Write(bytes);
        foreach (float value in _mix)
            wave.Write((short)(Math.Clamp(value, -1, 1) * short.MaxValue));
    }
}
