using System.Buffers.Binary;

namespace Utils.Streaming;

/// <summary>Reads TGA pictures that are not compressed and have no palette.</summary>
public static class TGALoader
{
    private const int HeaderLength = 18, WidthAt = 12, HeightAt = 14, DepthAt = 16;

    /// <summary>The texture takes the picture's size.</summary>
    public static void LoadTGA(ReadOnlySpan<byte> tgaBytes, Texture texture)
    {
        if (tgaBytes.Length < HeaderLength)
            throw new EndOfStreamException();
        int width = BinaryPrimitives.ReadInt16LittleEndian(tgaBytes[WidthAt..]), height = BinaryPrimitives.ReadInt16LittleEndian(tgaBytes[HeightAt..]);
        int size = tgaBytes[DepthAt] switch
        {
            32 => 4,
            24 => 3,
            _ => throw new FormatException("TGA texture had non 32/24 bit depth."),
        };
        var colors = tgaBytes[HeaderLength..];
        if (width <= 0 || height <= 0 || colors.Length < width * height * size)
            throw new EndOfStreamException();
        texture.Resize(width, height);
        var pixels = texture.Pixels;
        for (int from = 0, to = 0; to < pixels.Length; from += size, to += 4)
            (pixels[to], pixels[to + 1], pixels[to + 2], pixels[to + 3]) = (colors[from + 2], colors[from + 1], colors[from], size == 4 ? colors[from + 3] : (byte)255);
        texture.Upload();
    }
}
