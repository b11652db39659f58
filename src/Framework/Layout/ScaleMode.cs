namespace Quarn.Controls.Layout;

/// <summary>Which side of the reference screen must fit the view.</summary>
public enum ScaleMode
{
    None = 0,
    Horizontal = 1,
    Vertical = 2,
    /// <summary>Both.</summary>
    Expand = 3,
}
