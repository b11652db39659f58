namespace Zuraverov.Things;

/// <summary>Rings until it is tapped again or tired.</summary>
public sealed class AlarmClock : HouseSwitch
{
    public AlarmClock() => animationKey = "alarm";
}
