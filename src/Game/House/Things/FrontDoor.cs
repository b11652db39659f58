namespace Zuraverov.Things;

/// <summary>Leads into the garden.</summary>
public sealed class FrontDoor : HouseSwitch
{
    public FrontDoor() => animationKey = "open";
}
