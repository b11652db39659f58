namespace Quarn.Bootstrap.Dialogs;

/// <summary>Small blurred copies of pictures, to be stretched over the whole screen.</summary>
public static class SoftPicture
{
    /// <summary>So few pixels cost next to nothing, and nobody sees them in a blur.</summary>
    private const int Width = 80;

    private const int Passes = 2, Reach = 2;

    public static Sprite Of(Texture picture)
    {
        var soft = new Texture(Width, Width * picture.Height / picture.Width);
        for (int y = 0; y < soft.Height; y++)
            for (int x = 0; x < soft.Width; x++)
                picture.Pixels.Slice((y * picture.Height / soft.Height * picture.Width + x * picture.Width / soft.Width) * 4, 4).CopyTo(soft.Pixels[((y * soft.Width + x) * 4)..]);
        return Soften(soft);
    }

    private static Sprite Soften(Texture texture)
    {
        byte[] between = new byte[texture.Pixels.Length];
        for (int pass = 0; pass < Passes; pass++)
        {
            Spread(texture.Pixels, between, texture.Width, texture.Height, 4, texture.Width * 4);
            Spread(between, texture.Pixels, texture.Height, texture.Width, texture.Width * 4, 4);
        }
        return new Sprite(texture, new Rect(0, 0, texture.Width, texture.Height), new Vector2(0.5f));
    }

    /// <summary>Gives each pixel the mean of its neighbours in one direction, and makes it solid.</summary>
    private static void Spread(ReadOnlySpan<byte> from, Span<byte> to, int length, int lines, int step, int lineStep)
    {
        for (int line = 0; line < lines; line++)
        {
            for (int at = 0; at < length; at++)
            {
                int place = line * lineStep + at * step;
                for (int part = 0; part < 3; part++)
                {
                    int sum = 0;
                    for (int near = at - Reach; near <= at + Reach; near++)
                        sum += from[line * lineStep + Math.Clamp(near, 0, length - 1) * step + part];
                    to[place + part] = (byte)(sum / (2 * Reach + 1));
                }
                to[place + 3] = byte.MaxValue;
            }
        }
    }
}
