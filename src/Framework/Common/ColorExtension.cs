namespace Quarn.Core;

public static class ColorExtension
{
    public static Color WithAlpha(this Color color, float a) => color with { A = a };

    /// <summary>Alpha times a.</summary>
    public static Color Blend(this Color color, float a) => color with { A = color.A * a };

    public static byte ToByte(float f) => (byte)(Math.Clamp(f, 0, 1) * 255);

    /// <summary>Red in the lowest byte, alpha in the highest.</summary>
    public static uint ToUInt32(this Color color) =>
        (uint)(ToByte(color.R) | ToByte(color.G) << 8 | ToByte(color.B) << 16) | (uint)ToByte(color.A) << 24;

    public static Color ToColor(this uint value) =>
        new((byte)value / 255f, (byte)(value >> 8) / 255f, (byte)(value >> 16) / 255f, (byte)(value >> 24) / 255f);

    /// <summary>Without alpha.</summary>
    public static string ToRGBHex(this Color color) => $"#{ToByte(color.R):X2}{ToByte(color.G):X2}{ToByte(color.B):X2}";

    /// <summary>Varies hue, saturation and value by up to so much either way. The result is opaque.</summary>
    public static Color RandVariate(this Color color, Vector3 amount)
    {
        var hsv = color.ToHsv();
        return Color.FromHsv(new Vector3(Vary(hsv.X, amount.X), Vary(hsv.Y, amount.Y), Vary(hsv.Z, amount.Z)));
    }

    private static float Vary(float value, float amount) => Math.Clamp(value + Dice.Float(-amount, amount), 0, 1);
}
