namespace Quarn.Fx.Sprites;

/// <summary>A picture to calculate with. Row 0 is the bottom row.</summary>
public sealed class RGBAImage(int width, int height)
{
    public RGBAImage(Texture texture) : this(texture.Width, texture.Height)
    {
        var pixels = texture.Pixels;
        for (int i = 0; i < Pixels.Length; i++)
            Pixels[i] = new Color(pixels[i * 4] / 255f, pixels[i * 4 + 1] / 255f, pixels[i * 4 + 2] / 255f, pixels[i * 4 + 3] / 255f);
    }

    /// <param name="png">Or JPEG.</param>
    /// <exception cref="FormatException">It is no picture.</exception>
    public static RGBAImage Read(ReadOnlySpan<byte> png)
    {
        var texture = new Texture(1, 1);
        return texture.Decode(png) ? new RGBAImage(texture) : throw new FormatException("This is no picture");
    }

    public int Width => width;

    public int Height => height;

    /// <summary>Row by row.</summary>
    public Color[] Pixels { get; } = new Color[width * height];

    public Color this[int x, int y]
    {
        get => Pixels[y * width + x];
        set => Pixels[y * width + x] = value;
    }

    /// <param name="defaultColor">Of what lies outside.</param>
    public Color GetPixel(int x, int y, Color defaultColor) => x >= 0 && x < width && y >= 0 && y < height ? this[x, y] : defaultColor;

    /// <summary>So many times smaller: each pixel is the average of those in its place.</summary>
    public RGBAImage DownSample(int level) => level < 2 ? this : Resize(width / level, height / level);

    /// <summary>The same of one pixel in each place: no colours are mixed.</summary>
    public RGBAImage DownSampleNearestNeighbour(int level) => level < 2 ? this : Make(width / level, height / level, (x, y, small) =>
        this[Nearest(x, small.Width, width), Nearest(y, small.Height, height)]);

    public RGBAImage Resize(int newWidth, int newHeight) => Make(newWidth, newHeight, (x, y, _) =>
        CalcAreaColor(x * width / (float)newWidth, (x + 1) * width / (float)newWidth, y * height / (float)newHeight, (y + 1) * height / (float)newHeight));

    /// <summary>A part of it. Beyond its edges it has the default colour.</summary>
    public RGBAImage Crop(int x, int y, int w, int h, Color defaultColor) => Make(w, h, (column, row, _) => GetPixel(x + column, y + row, defaultColor));

    /// <summary>Each pixel mixes with its four neighbours.</summary>
    public RGBAImage SimpleBlur(Color defaultColor) => Make(width, height, (x, y, _) => FromVector(
        (2 * ToVector(this[x, y]) + At(x - 1, y, defaultColor) + At(x + 1, y, defaultColor) + At(x, y - 1, defaultColor) + At(x, y + 1, defaultColor)) / 6));

    /// <summary>Gives it an edge of so many pixels on each side; a negative one cuts.</summary>
    /// <param name="crop">Counted from what is at least as opaque as the cutoff, not from the whole picture.</param>
    /// <param name="bounds">What stands inside of the edge, in the old picture.</param>
    /// <exception cref="TransparentImageException">Nothing is left.</exception>
    public RGBAImage SetTransparentPaddings(int padding, float alphaCutoff, Color defaultColor, bool crop, out Rect bounds)
    {
        var (left, bottom, right, top) = crop ? Opaque(alphaCutoff) : (0, 0, width, height);
        bounds = new Rect(left, bottom, right - left, top - bottom);
        int newWidth = right - left + 2 * padding, newHeight = top - bottom + 2 * padding;
        return right <= left || newWidth <= 0 || newHeight <= 0
            ? throw new TransparentImageException()
            : Crop(left - padding, bottom - padding, newWidth, newHeight, defaultColor);
    }

    /// <summary>Half-clear pixels become more opaque.</summary>
    public void SquareAlphaFilter()
    {
        foreach (ref var color in Pixels.AsSpan())
            color = color with { A = 1 - (1 - color.A) * (1 - color.A) };
    }

    public Texture ToTexture()
    {
        var texture = new Texture(width, height);
        var pixels = texture.Pixels;
        for (int i = 0; i < Pixels.Length; i++)
        {
            var color = Vector4.Clamp(ToVector(Pixels[i]), Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
            (pixels[i * 4], pixels[i * 4 + 1], pixels[i * 4 + 2], pixels[i * 4 + 3]) = ((byte)color.X, (byte)color.Y, (byte)color.Z, (byte)color.W);
        }
        return texture;
    }

    public byte[] EncodeToPNG() => ToTexture().ToPng();

    /// <param name="quality">Up to 100.</param>
    public byte[] EncodeToJPG(int quality) => ToTexture().ToJpg(quality);

    private static RGBAImage Make(int width, int height, Func<int, int, RGBAImage, Color> colorOf)
    {
        var image = new RGBAImage(width, height);
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
                image[x, y] = colorOf(x, y, image);
        return image;
    }

    private static int Nearest(int at, int count, int sourceCount) => count < 2 ? 0 : (int)MathF.Round(at / (count - 1f) * (sourceCount - 1));

    // Pixels at the borders count with the part that lies inside.
    private Color CalcAreaColor(float left, float right, float bottom, float top)
    {
        var sum = Vector4.Zero;
        for (int y = (int)bottom; y < Math.Min(top, height); y++)
            for (int x = (int)left; x < Math.Min(right, width); x++)
                sum += ToVector(this[x, y]) * (MathF.Min(x + 1, right) - MathF.Max(x, left)) * (MathF.Min(y + 1, top) - MathF.Max(y, bottom));
        return FromVector(sum / ((right - left) * (top - bottom)));
    }

    private (int Left, int Bottom, int Right, int Top) Opaque(float alphaCutoff)
    {
        int left = width, bottom = height, right = 0, top = 0;
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
                if (this[x, y].A >= alphaCutoff)
                    (left, bottom, right, top) = (Math.Min(left, x), Math.Min(bottom, y), Math.Max(right, x + 1), Math.Max(top, y + 1));
        return (left, bottom, right, top);
    }

    private Vector4 At(int x, int y, Color defaultColor) => ToVector(GetPixel(x, y, defaultColor));

    private static Vector4 ToVector(Color color) => new(color.R, color.G, color.B, color.A);

    private static Color FromVector(Vector4 color) => new(color.X, color.Y, color.Z, color.W);
}

/// <summary>A picture without a single pixel that counts.</summary>
public sealed class TransparentImageException() : Exception("Nothing of the picture is left");
