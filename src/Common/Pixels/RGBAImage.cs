namespace Quarn.Fx.Sprites;

/// <summary>A picture to calculate with. Row 0 is the bottom row.</summary>
public sealed class RGBAImage(int width, int height)
{
    /// <param name="png">Or JPEG.</param>
    /// <exception cref="FormatException">It is no picture.</exception>
    public static RGBAImage Read(ReadOnlySpan<byte> png)
    {
        var texture = new Texture(1, 1);
        if (!texture.Decode(png))
            throw new FormatException("This is no picture");
        var image = new RGBAImage(texture.Width, texture.Height);
        var pixels = texture.Pixels;
        for (int i = 0; i < image.Pixels.Length; i++)
            image.Pixels[i] = new Color(pixels[i * 4] / 255f, pixels[i * 4 + 1] / 255f, pixels[i * 4 + 2] / 255f, pixels[i * 4 + 3] / 255f);
        return image;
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

    /// <summary>So many times smaller: each pixel is the average of those in its place.</summary>
    public RGBAImage DownSample(int level)
    {
        var small = new RGBAImage(width / level, height / level);
        for (int y = 0; y < small.Height; y++)
            for (int x = 0; x < small.Width; x++)
            {
                var sum = Vector4.Zero;
                for (int i = 0; i < level * level; i++)
                {
                    var color = this[x * level + i % level, y * level + i / level];
                    sum += new Vector4(color.R, color.G, color.B, color.A);
                }
                sum /= level * level;
                small[x, y] = new Color(sum.X, sum.Y, sum.Z, sum.W);
            }
        return small;
    }
}
