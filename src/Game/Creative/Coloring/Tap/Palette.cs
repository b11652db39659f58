namespace Quarn.Fx.Sprites.Coloring;

/// <summary>The colours of a picture's areas. Those that are still hidden are clear.</summary>
public class Palette
{
    protected const int MostAreas = 256;
    private readonly Color[] _colors;

    /// <param name="colors">From area 1 on.</param>
    public Palette(ReadOnlySpan<Color> colors) : this(colors, 1)
    {
    }

    protected Palette(ReadOnlySpan<Color> colors, int rows)
    {
        (_colors, Texture) = ([.. colors], new Texture(MostAreas, rows));
        Clear();
    }

    public Texture Texture { get; }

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

    protected virtual void Apply()
    {
        for (int i = 0; i < _colors.Length; i++)
            Write(i + 1, _colors[i]);
        Texture.Upload();
    }

    protected void Write(int texel, Color color)
    {
        var pixel = Texture.Pixels.Slice(texel * 4, 4);
        (pixel[0], pixel[1], pixel[2], pixel[3]) = (Byte(color.R), Byte(color.G), Byte(color.B), Byte(color.A));

        static byte Byte(float part) => (byte)(Math.Clamp(part, 0, 1) * 255 + 0.5f);
    }
}
