namespace Zuraverov.Things;

/// <summary>Rocks for a while.</summary>
public sealed class RockingChair : HouseSwitch
{
    public RockingChair() => animationKey = "rocking";
}
