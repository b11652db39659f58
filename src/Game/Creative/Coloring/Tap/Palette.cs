namespace Quarn.Fx.Sprites.Coloring;

/// <summary>The colours of a picture's areas. Those that are still hidden are clear.</summary>
public sealed class Palette
{
    private const int MostAreas = 256;
    private readonly Color[] _colors;

    /// <param name="colors">From area 1 on.</param>
    public Palette(ReadOnlySpan<Color> colors)
    {
        _colors = [.. colors];
        Clear();
    }

    public Texture Texture { get; } = new(MostAreas, 1);

    /// <summary>All areas can be seen.</summary>
    public bool IsFull => !Array.Exists(_colors, color => color.A < 1);

    public void Clear()
    {
        for (int i = 0; i < _colors.Length; i++)
            _colors[i] = _colors[i] with { A = 0 };
        Apply();
    }

    public bool IsShown(int area) => _colors[area - 1].A == 1;

    public void Show(int area)
    {
        _colors[area - 1] = _colors[area - 1] with { A = 1 };
        Apply();
    }

    private void Apply()
    {
        var pixels = Texture.Pixels;
        for (int i = 0; i < _colors.Length; i++)
        {
            var color = _colors[i];
            var pixel = pixels.Slice((i + 1) * 4, 4);
            (pixel[0], pixel[1], pixel[2], pixel[3]) = (Byte(color.R), Byte(color.G), Byte(color.B), Byte(color.A));
        }
        Texture.Upload();

        static byte Byte(float part) => (byte)(part * 255 + 0.5f);
    }
}
