using System.Globalization;

namespace Engine;

/// <summary>One sound of a recording.</summary>
internal sealed class RecordedSound(Playback playback, SoundGroup group, float at)
{
    private readonly Samples _samples = playback.Sound.Read().Result;
    private double _next, _squares;
    private long _count;
    private float _gain, _fade;

    public Playback? Playback { get; private set; } = playback;

    public string Name { get; } = playback.Sound.AssetName;

    public SoundGroup Group { get; } = group;

    /// <summary>Seconds since the recording began.</summary>
    public float At { get; } = at;

    /// <summary>What was heard of it, in seconds.</summary>
    public float Heard { get; private set; }

    /// <summary>It was ended before its end.</summary>
    public bool IsCut { get; private set; }

    public static double Decibels(double value) => 20 * Math.Log10(Math.Max(value, 1e-5));

    public void AddTo(Span<float> mix, int rate)
    {
        if (Playback == null && _gain <= 0)
            return;
        float pitch = 1;
        bool isLooped = false;
        if (Playback is { IsOver: false })
        {
            if (Playback.IsPaused)
                return;
            (_gain, pitch, isLooped) = (Playback.Gain, Playback.Pitch, Playback.IsLooped);
        }
        else if (Playback is { } ended)
        {
            IsCut = ended.IsCut && !ended.IsLooped && _samples.Seconds - Heard > 0.1f;
            _fade = ended.IsCut ? _gain * Playback.CutStep : 0;
            Playback = null;
        }
        if (Playback == null)
            _gain = Math.Max(0, _gain - _fade);
        for (int i = 0; i < mix.Length; i += 2)
        {
            int frame = (int)_next;
            if (frame >= _samples.Values.Length / _samples.Channels)
            {
                if (!isLooped)
                {
                    _gain = 0;
                    return;
                }
                _next = frame = 0;
            }
            for (int side = 0; side < 2; side++)
            {
                float before = Value(frame, side), value = (before + (Value(frame + 1, side) - before) * (float)(_next - frame)) * _gain / short.MaxValue;
                mix[i + side] += value;
                _squares += value * value;
            }
            _count += 2;
            _next += (double)_samples.Rate / rate * pitch;
        }
        if (Playback != null)
            Heard += mix.Length / 2f / rate;
    }

    private short Value(int frame, int side)
    {
        int at = frame * _samples.Channels + side % _samples.Channels;
        return at < _samples.Values.Length ? _samples.Values[at] : (short)0;
    }

    public override string ToString() => string.Create(CultureInfo.InvariantCulture,
        $"{Group.AssetName,-10} {Name,-24} {Heard,6:0.00} s {Decibels(Math.Sqrt(_squares / Math.Max(1, _count))),6:0.0} dB{(IsCut ? $"  cut off, {_samples.Seconds - Heard:0.00} s unheard" : "")}");
}
