namespace Engine;

/// <summary>A kind of sound with a volume of its own. There is one object for each, so groups are compared by identity.</summary>
public class SoundGroup : Asset
{
    internal static readonly SoundGroup
        Voice = new("voice", 0, 1, "VolumeFx", "VolumeMainChannel"),
        Effects = new("effects", -9, 0.2f, "VolumeFx", "VolumeMainChannel"),
        Interface = new("interface", 0, 1, "VolumeUI"),
        Music = new("music", -10, 1, "VolumeMusic", "VolumeMainChannel");

    internal static readonly IReadOnlyList<SoundGroup> All = [Voice, Effects, Interface, Music];

    static SoundGroup() => Assets.Reader((name, _) => All.FirstOrDefault(group => group.AssetName == name));

    private SoundGroup(string name, float underVoice, float riseSeconds, params string[] volumes)
    {
        AssetName = name;
        UnderVoice = underVoice;
        RiseSeconds = riseSeconds;
        Volumes = volumes;
    }

    /// <summary>The mixer's volumes that act on this group, besides the one for everything.</summary>
    internal IReadOnlyList<string> Volumes { get; }

    /// <summary>How far it sinks while a voice speaks, in decibels.</summary>
    internal float UnderVoice { get; }

    /// <summary>How long it takes to be back after the last word. Music that comes and goes between two words would disturb.</summary>
    internal float RiseSeconds { get; }

    /// <summary>1 while a voice speaks.</summary>
    internal float Sunk { get; set; }

    /// <summary>What the group's sounds are multiplied with.</summary>
    public float Gain { get; internal set; } = 1;
}
