namespace Engine;

/// <summary>The volumes of the groups, in decibels: 0 is as recorded, -80 silence. Music and effects sink while a voice speaks.</summary>
public class Mixer : Asset
{
    internal const float Silence = -80;
    private const string Master = "VolumeMaster";
    private const float SinkSeconds = 0.12f;

    internal static readonly Mixer Only = new();
    private readonly Dictionary<string, float> _decibels = [];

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
        foreach (var group in SoundGroup.All)
            group.Sunk = 0;
        Advance(0);
    }

    internal void Advance(float seconds)
    {
        bool isSpoken = IsBusy(SoundGroup.Voice);
        for (int i = 0; i < SoundGroup.All.Count; i++)
        {
            var group = SoundGroup.All[i];
            group.Sunk = Math.Clamp(group.Sunk + (isSpoken ? seconds / SinkSeconds : -seconds / group.RiseSeconds), 0, 1);
            float gain = Gain(_decibels[Master]) * Gain(group.Sunk * group.UnderVoice);
            for (int j = 0; j < group.Volumes.Count; j++)
                gain *= Gain(_decibels[group.Volumes[j]]);
            group.Gain = gain;
        }
    }

    private static float Gain(float decibels) => decibels <= Silence ? 0 : MathF.Pow(10, decibels / 20);
}
