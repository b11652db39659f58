namespace Quarn.Bootstrap.Dialogs.Common;

/// <summary>How a button looks, not what it answers.</summary>
public enum ButtonType
{
    None = 0,
    Default = 1,
    Green = 2,
    Red = 3,
}
