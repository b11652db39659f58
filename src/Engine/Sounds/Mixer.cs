namespace Engine;

/// <summary>The volumes of the groups, in decibels: 0 is as recorded, -80 silence. Music and effects sink while a voice speaks.</summary>
public class Mixer : Asset
{
    internal const float Silence = -80;
    private const string Master = "VolumeMaster";
    private const float SinkSeconds = 0.12f, RiseSeconds = 1;

    internal static readonly Mixer Only = new();
    private readonly Dictionary<string, float> _decibels = [];
    // 1 while a voice speaks.
    private float _sunk;

    static Mixer() => Assets.Reader((name, _) => name == "mixer" ? Only : null);

    private Mixer() => Reset();

    /// <summary>False for a name that the mixer doesn't have.</summary>
    public bool Get(string name, out float decibels) => _decibels.TryGetValue(name, out decibels);

    /// <summary>Names that the mixer doesn't have are ignored.</summary>
    public void Set(string name, float decibels)
    {
        if (_decibels.ContainsKey(name))
            _decibels[name] = Math.Clamp(decibels, Silence, 20);
    }

    /// <summary>Whether any speaker plays into the group.</summary>
    public bool IsBusy(SoundGroup group)
    {
        foreach (var speaker in SoundDevice.Busy)
            if (speaker.Group == group && speaker.IsPlaying)
                return true;
        return false;
    }

    internal void Reset()
    {
        foreach (string name in SoundGroup.All.SelectMany(group => group.Volumes).Append(Master))
            _decibels[name] = 0;
        _sunk = 0;
        Advance(0);
    }

    internal void Advance(float seconds)
    {
        _sunk = Math.Clamp(_sunk + (IsBusy(SoundGroup.Voice) ? seconds / SinkSeconds : -seconds / RiseSeconds), 0, 1);
        for (int i = 0; i < SoundGroup.All.Count; i++)
        {
            var group = SoundGroup.All[i];
            float gain = Gain(_decibels[Master]) * Gain(_sunk * group.UnderVoice);
            for (int j = 0; j < group.Volumes.Count; j++)
                gain *= Gain(_decibels[group.Volumes[j]]);
            group.Gain = gain;
        }
    }

    private static float Gain(float decibels) => decibels <= Silence ? 0 : MathF.Pow(10, decibels / 20);
}
