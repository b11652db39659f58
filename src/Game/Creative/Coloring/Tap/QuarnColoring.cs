using System.Runtime.InteropServices;
using MiniGames.Coloring;

namespace Quarn.Fx.Sprites.Coloring;

/// <summary>A line drawing whose areas have colours of their own, as tools/Outlines makes it of a picture.</summary>
public sealed class QuarnColoring : TextureRLEAsset
{
    /// <summary>Of each area, in the order in which the drawing has them from its lower left on.</summary>
    [FromScene] private Color[] _colors = [];

    public Color[] Colors => _colors;

    /// <summary>The lines, and a picture that tells the area of each pixel. Area 0 is ink.</summary>
    public (Texture Contour, Texture Areas) CreateTextures()
    {
        var (contour, areas) = CreateColoringTextures();
        foreach (ref byte pixel in areas.Pixels)
            pixel = (byte)(pixel == 0 ? 0 : (255 - pixel) / 4 + 1);
        areas.Smooth = false;
        return (contour, areas);
    }

    /// <summary>The picture without its lines.</summary>
    /// <param name="palette">Four bytes for each area.</param>
    /// <param name="picture">An earlier one, to be drawn anew.</param>
    public static Texture CreateFullColorTexture(Texture areas, byte[] palette, Texture? picture = null)
    {
        picture ??= new Texture(areas.Width, areas.Height);
        Span<uint> colors = MemoryMarshal.Cast<byte, uint>(palette.AsSpan()), pixels = MemoryMarshal.Cast<byte, uint>(picture.Pixels);
        var numbers = areas.Pixels;
        for (int i = 0; i < pixels.Length; i++)
            pixels[i] = colors[numbers[i]];
        return picture;
    }
}
