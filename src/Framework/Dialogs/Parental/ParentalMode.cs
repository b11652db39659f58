namespace Quarn.Bootstrap.Dialogs.Parental;

/// <summary>Where grown-ups are asked for.</summary>
public enum ParentalMode
{
    None = 0,
    IOSOnly = 1,
    Always = 2,
}
