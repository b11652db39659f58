namespace Zuraverov.Things;

/// <summary>Walks about until its spring has run down.</summary>
public sealed class WindUpToy : HouseSwitch
{
    public WindUpToy() => animationKey = "walks";
}
