namespace Zuraverov.Things;

/// <summary>Plays its tune while the swan dances.</summary>
public sealed class MusicBox : HouseSwitch
{
    public MusicBox() => animationKey = "open";
}
