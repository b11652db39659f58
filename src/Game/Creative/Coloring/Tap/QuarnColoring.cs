using MiniGames.Coloring;

namespace Quarn.Fx.Sprites.Coloring;

/// <summary>A line drawing whose areas have colours of their own.</summary>
public sealed class QuarnColoring : Asset
{
    [FromScene] private TextureRLEAsset _outline;
    /// <summary>Of each area, in the order in which the drawing has them from its lower left on.</summary>
    [FromScene] private Color[] _colors = [];
    private Texture? _areas;

    public Color[] Colors => _colors;

    /// <summary>The lines, and a picture that tells the area of each pixel. Area 0 is ink.</summary>
    public (Texture Contour, Texture Areas) CreateTextures()
    {
        (var contour, _areas) = _outline.CreateColoringTextures();
        foreach (ref byte pixel in _areas.Pixels)
            pixel = (byte)(pixel == 0 ? 0 : (255 - pixel) / 4 + 1);
        _areas.Smooth = false;
        return (contour, _areas);
    }

    /// <param name="place">From 0 to 1 across the picture.</param>
    /// <returns>0 on ink and outside.</returns>
    public int GetArea(Vector2 place) => _areas == null || place.X is < 0 or >= 1 || place.Y is < 0 or >= 1
        ? 0
        : _areas.Pixels[(int)(place.Y * _areas.Height) * _areas.Width + (int)(place.X * _areas.Width)];
}
