namespace Engine;

/// <summary>A kind of sound with a volume of its own. There is one object for each, so groups are compared by identity.</summary>
public class SoundGroup : Asset
{
    internal static readonly SoundGroup
        Voice = new("voice", "VolumeFx", "VolumeMainChannel"),
        Effects = new("effects", "VolumeFx", "VolumeMainChannel"),
        Interface = new("interface", "VolumeUI"),
        Music = new("music", "VolumeMusic", "VolumeMainChannel");

    internal static readonly IReadOnlyList<SoundGroup> All = [Voice, Effects, Interface, Music];

    static SoundGroup() => Assets.Reader((name, _) => All.FirstOrDefault(group => group.AssetName == name));

    private SoundGroup(string name, params string[] volumes)
    {
        AssetName = name;
        Volumes = volumes;
    }

    /// <summary>The mixer's volumes that act on this group, besides the one for everything.</summary>
    internal IReadOnlyList<string> Volumes { get; }

    /// <summary>What the group's sounds are multiplied with.</summary>
    internal float Gain { get; set; } = 1;
}
