namespace Quarn.Game.Coloring.Core;

/// <summary>A colour in four bytes, red first.</summary>
public readonly record struct RGBAColor(uint Value)
{
    public RGBAColor(byte r, byte g, byte b, byte a) : this((uint)(r << 24 | g << 16 | b << 8 | a))
    {
    }

    /// <summary>Multiplied by its opacity.</summary>
    public RGBAColor(Color color) : this(Byte(color.R * color.A), Byte(color.G * color.A), Byte(color.B * color.A), Byte(color.A))
    {
    }

    public byte R => (byte)(Value >> 24);

    public byte G => (byte)(Value >> 16);

    public byte B => (byte)(Value >> 8);

    public byte A => (byte)Value;

    public Color ToColor() => new(R / 255f, G / 255f, B / 255f, A / 255f);

    public RGBAColor Blend(byte blend) => new(R, G, B, (byte)(A * blend / 255));

    public static float DistanceSqr(RGBAColor c1, RGBAColor c2)
    {
        var way = new Vector4(c1.R, c1.G, c1.B, c1.A) - new Vector4(c2.R, c2.G, c2.B, c2.A);
        return way.LengthSquared();
    }

    private static byte Byte(float part) => (byte)(int)(part * 255);
}
