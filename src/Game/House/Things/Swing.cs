namespace Zuraverov.Things;

/// <summary>Swings for a while, with whoever sits on it.</summary>
public sealed class Swing : HouseSwitch
{
    public Swing() => animationKey = "swinging";
}
