using Quarn.Fx.Sprites;
using Quarn.Game.Coloring.Core.RLECompression;

namespace Quarn.Game.Coloring.Core;

/// <summary>A picture of at most 256 colours. Each pixel is the number of one; row 0 is the bottom row.</summary>
public sealed class RGBAPaletteImage
{
    private const int MostColors = 256;

    private readonly List<RGBAColor> _palette;
    private readonly byte[] _pixels;

    public RGBAPaletteImage(int width, int height, IEnumerable<RGBAColor> colors)
    {
        (Width, Height, _palette, _pixels) = (width, height, [.. colors], new byte[width * height]);
        if (_palette.Count > MostColors)
            throw new ArgumentException($"{_palette.Count} colours are too many for a palette image");
    }

    /// <summary>Reads a file that EncodeToRLE has made.</summary>
    public RGBAPaletteImage(byte[] file)
    {
        using var reader = new BinaryReader(new MemoryStream(file));
        var format = (RLEFormat)reader.ReadInt32();
        (DownSample, Width, Height) = (reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32());
        int colors = reader.ReadInt32();
        if (DownSample < 1 || Width < 1 || Height < 1 || colors is < 0 or > MostColors)
            throw new FormatException("This is no palette image");
        _palette = [.. Enumerable.Range(0, colors).Select(_ => new RGBAColor(reader.ReadUInt32()))];
        var runs = new RLEDecompressor(ReaderOf(format));
        runs.Read(reader);
        _pixels = runs.Decompress();
        if (_pixels.Length < (long)Width * Height || _pixels.Max() >= colors)
            throw new FormatException("A palette image lacks pixels or colours");
    }

    /// <summary>Gives each pixel the nearest colour of a palette. One that has none in this range, as at soft edges, takes that of the nearest pixel which has.</summary>
    /// <param name="defaultColorIndex">For pixels with nothing between them and the picture's edge; -1: they look on.</param>
    public RGBAPaletteImage(RGBAImage image, RGBAPalette customPalette, float replaceRange, int defaultColorIndex = -1)
        : this(image.Width, image.Height, Enumerable.Range(0, customPalette.Count).Select(i => customPalette.GetColor(i)!.Color))
    {
        var colors = image.Pixels.Select(color => new RGBAColor(color)).ToArray();
        var counted = new RGBAPalette();
        counted.Load(colors);
        counted.SetReplaces(customPalette, replaceRange);
        byte[] found = [.. colors.Select(color => (byte)(counted.GetColor(color.Value)!.Replace?.Index ?? 0))];
        for (int i = 0; i < colors.Length; i++)
            _pixels[i] = Replaced(i) ? found[i] : Nearest(i, Replaced, found, defaultColorIndex);

        bool Replaced(int pixel) => counted.GetColor(colors[pixel].Value)!.Replace != null;
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>How much smaller it is than the picture that it was made of.</summary>
    public int DownSample { get; init; } = 1;

    public int ColorsCount => _palette.Count;

    public byte this[int x, int y]
    {
        get => _pixels[y * Width + x];
        set => _pixels[y * Width + x] = value;
    }

    /// <summary>The counted colours of a picture, without those that are seldom.</summary>
    public static RGBAPalette CreateMajorPalette(RGBAImage image, int count)
    {
        var palette = new RGBAPalette();
        palette.Load(image.Pixels.Select(color => new RGBAColor(color)));
        palette.Truncate(count);
        return palette;
    }

    /// <summary>From clear to black: for drawings that are only lines.</summary>
    public static List<RGBAColor> CreateAlphaPalette(int count) =>
        [.. Enumerable.Range(0, count).Select(i => new RGBAColor(0, 0, 0, (byte)(i * 255 / Math.Max(1, count - 1))))];

    public bool IsPixelInBounds(int x, int y) => x >= 0 && x < Width && y >= 0 && y < Height;

    public byte[] GetBytes() => [.. _pixels.Take(Width * Height)];

    public void SetBytes(ReadOnlySpan<byte> bytes) => bytes[..(Width * Height)].CopyTo(_pixels);

    public RGBAColor GetColor(int index) => _palette[index];

    /// <summary>-1 when no pixel can have it.</summary>
    public int FindColorIndex(RGBAColor color) => _palette.IndexOf(color);

    public void Fill(RGBAColor color)
    {
        if (FindColorIndex(color) is >= 0 and var index)
            Array.Fill(_pixels, (byte)index);
    }

    /// <summary>Takes a colour out of the picture: its neighbours spread there.</summary>
    public void EatColor(RGBAColor color, RGBAColor defaultColor)
    {
        byte[] before = [.. _pixels];
        for (int i = 0; i < Width * Height; i++)
            if (_palette[before[i]] == color)
                _pixels[i] = Nearest(i, other => _palette[before[other]] != color, before, FindColorIndex(defaultColor));
    }

    /// <summary>All colours become one. Each keeps its opacity.</summary>
    public void ReplacePalette(RGBAColor replaceColor)
    {
        for (int i = 0; i < _palette.Count; i++)
            _palette[i] = replaceColor.Blend(_palette[i].A);
    }

    /// <exception cref="InvalidOperationException">The format has room for fewer colours.</exception>
    public byte[] EncodeToRLE(RLEFormat format)
    {
        int room = format switch { RLEFormat.RLE64 => 4, RLEFormat.RLEAdaptive2Bpp => 5, RLEFormat.RLEAdaptive4Bpp => 17, _ => MostColors };
        if (_pixels.Max() >= room)
            throw new InvalidOperationException($"{format} has room for {room} colours, not for {ColorsCount}");
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        foreach (int number in new[] { (int)format, DownSample, Width, Height, ColorsCount })
            writer.Write(number);
        foreach (var color in _palette)
            writer.Write(color.Value);
        var runs = new RLECompressor(WriterOf(format));
        runs.LoadBytes(GetBytes());
        runs.Write(writer);
        return stream.ToArray();
    }

    public Texture ToTexture()
    {
        var texture = new Texture(Width, Height);
        var pixels = texture.Pixels;
        for (int i = 0; i < Width * Height; i++)
        {
            var color = _palette[_pixels[i]];
            (pixels[i * 4], pixels[i * 4 + 1], pixels[i * 4 + 2], pixels[i * 4 + 3]) = (color.R, color.G, color.B, color.A);
        }
        return texture;
    }

    private static IRLELineReader ReaderOf(RLEFormat format) => format switch
    {
        RLEFormat.RLE64 => new RLELine64Reader(),
        RLEFormat.RLEAdaptive2Bpp => new RLEAdaptiveLineReader(2),
        RLEFormat.RLEAdaptive4Bpp => new RLEAdaptiveLineReader(4),
        _ => new RLELine256Reader(),
    };

    private static IRLELineWriter WriterOf(RLEFormat format) => format switch
    {
        RLEFormat.RLE64 => new RLELine64Writer(),
        RLEFormat.RLEAdaptive2Bpp => new RLEAdaptiveLineWriter(2),
        RLEFormat.RLEAdaptive4Bpp => new RLEAdaptiveLineWriter(4),
        _ => new RLELine256Writer(),
    };

    // In growing squares around the pixel.
    private byte Nearest(int pixel, Func<int, bool> isFit, byte[] colors, int edge)
    {
        int x = pixel % Width, y = pixel / Width, dx = 0, dy = 0, stepX = 0, stepY = -1;
        for (int i = 0; i < Width * Height; i++)
        {
            if (!IsPixelInBounds(x + dx, y + dy))
            {
                if (edge >= 0)
                    return (byte)edge;
            }
            else if ((y + dy) * Width + x + dx is var other && isFit(other))
                return colors[other];
            if (dx == dy || (dx < 0 && dx == -dy) || (dx > 0 && dx == 1 - dy))
                (stepX, stepY) = (-stepY, stepX);
            dx += stepX;
            dy += stepY;
        }
        return 0;
    }
}
