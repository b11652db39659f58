namespace Quarn.Game.Coloring.Core;

public sealed class RGBAPaletteColor(RGBAColor color)
{
    public RGBAColor Color => color;

    /// <summary>Takes its place where a picture gets another palette.</summary>
    public RGBAPaletteColor? Replace { get; set; }

    public int Index { get; set; }

    /// <summary>How many pixels have it.</summary>
    public int Count { get; set; }
}
