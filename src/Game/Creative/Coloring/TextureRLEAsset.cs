using System.Buffers;
using Quarn.Fx.Sprites;
using Quarn.Game.Coloring.Core.RLECompression;

namespace MiniGames.Coloring;

/// <summary>A line drawing to colour, as tools/Outlines writes it: brightness of each pixel in runs, 0 is ink, the bottom row first.</summary>
public class TextureRLEAsset : Asset
{
    /// <summary>Lines are at most twice as thick.</summary>
    private const int Reach = 15;

    /// <summary>Between the numbers of two regions, so that 64 of them have room in a byte.</summary>
    private const int Step = 4;

    [FromScene] private int _width;
    [FromScene] private int _height;
    [FromScene] private int _bpp = 2;
    [FromScene] private string _data = "";

    public int Width => _width;

    public int Height => _height;

    public int Bpp => _bpp;

    public void Initialize(int width, int height, int bpp, byte[] data) => (_width, _height, _bpp, _data) = (width, height, bpp, Convert.ToBase64String(data));

    /// <exception cref="FormatException">The runs don't fill the picture.</exception>
    public byte[] Decompress()
    {
        byte[] values = new byte[_width * _height];
        Decompress(values);
        return values;
    }

    /// <summary>The lines, to lie over the painting, and a map that tells each pixel's region by a number: 255, 251 and so on. Where no region is near it is 0.</summary>
    public (Texture Outline, Texture ColorMap) CreateColoringTextures()
    {
        byte[] values = Decompress();
        var outline = new Texture(_width, _height, PixelKind.Alpha);
        for (int i = 0; i < values.Length; i++)
            outline.Pixels[i] = Opacity(values[i]);
        return (outline, ConvertFills(values));
    }

    /// <summary>The lines at half their size.</summary>
    public Texture CreateContour()
    {
        const int Part = 2;
        // The museum makes one for each of its pictures: so many arrays of this size would stay in memory for a while.
        byte[] values = ArrayPool<byte>.Shared.Rent(_width * _height);
        Decompress(values.AsSpan(0, _width * _height));
        var contour = new Texture(_width / Part, _height / Part, PixelKind.Alpha);
        var pixels = contour.Pixels;
        for (int y = 0; y < contour.Height; y++)
        {
            for (int x = 0; x < contour.Width; x++)
            {
                int sum = 0;
                for (int row = 0; row < Part; row++)
                    foreach (byte value in values.AsSpan((y * Part + row) * _width + x * Part, Part))
                        sum += Opacity(value);
                pixels[y * contour.Width + x] = (byte)(sum / (Part * Part));
            }
        }
        ArrayPool<byte>.Shared.Return(values);
        return contour;
    }

    private void Decompress(Span<byte> values)
    {
        var runs = new RLEDecompressor(new RLELine64Reader());
        using (var reader = new BinaryReader(new MemoryStream(Convert.FromBase64String(_data))))
            runs.Read(reader);
        if (runs.Length != values.Length)
            throw new FormatException($"The drawing {AssetName} has {runs.Length} of {values.Length} pixels");
        runs.Decompress(values);
    }

    private byte Opacity(byte value)
    {
        int most = (1 << _bpp) - 1;
        return (byte)(most == 0 ? 255 : 255 - Math.Min(255, value * 255 / most));
    }

    private Texture ConvertFills(byte[] values)
    {
        byte[] numbers = new byte[values.Length];
        byte number = 255;
        foreach (var region in Regions.Find(values, _width))
        {
            foreach (int at in region)
                numbers[at] = number;
            number -= Step;
        }
        var map = new Texture(_width, _height, PixelKind.Alpha);
        var pixels = map.Pixels;
        for (int i = 0; i < numbers.Length; i++)
            pixels[i] = numbers[i] != 0 ? numbers[i] : Nearest(numbers, i % _width, i / _width);
        return map;
    }

    // Ink belongs to a region beside it: paint reaches under the lines, and a stroke may begin on one.
    private byte Nearest(byte[] numbers, int x, int y)
    {
        for (int distance = 1; distance <= Reach; distance++)
        {
            if (At(x - distance, y) is not 0 and var left)
                return left;
            if (At(x + distance, y) is not 0 and var right)
                return right;
            if (At(x, y - distance) is not 0 and var below)
                return below;
            if (At(x, y + distance) is not 0 and var above)
                return above;
        }
        return 0;

        byte At(int x, int y) => x >= 0 && x < _width && y >= 0 && y < _height ? numbers[y * _width + x] : (byte)0;
    }
}
