/*
 * Holds a colour as four floats and converts it from text and to and from hue, saturation and
 * value. Parse brings each accepted spelling to nine characters before it reads the bits. The
 * conversions carry no opacity: ToHsv drops it and FromHsv gives 1.
 */
using System.Globalization;

namespace Engine;

/// <summary>Red, green, blue and opacity, each 0 to 1.</summary>
public record struct Color(float R, float G, float B, float A = 1)
{
    private static readonly Dictionary<string, string> s_named = new()
    {
        ["violet"] = "#8E7BF0", ["blue"] = "#5FD0F5", ["green"] = "#3DC47E", ["mint"] = "#7EDB9B", ["yellow"] = "#FFD25E",
        ["coral"] = "#FF7A66", ["pink"] = "#FFA1B5", ["indigo"] = "#8FA0FF", ["red"] = "#F44B4B", ["orange"] = "#FF8A3D",
        ["brown"] = "#A56953", ["ink"] = "#3D2C6B", ["night"] = "#2A1B5A", ["white"] = "#FFFFFF", ["cream"] = "#FFF4DC",
        ["lavender"] = "#CFC3EC", ["clear"] = "#FFFFFF00",
    };

    public static readonly Color White = new(1, 1, 1);

    internal static IEnumerable<string> Names => s_named.Keys;

    /// <summary>"#RGB", "#RRGGBB", "#RRGGBBAA" or a name of the palette.</summary>
    public static Color Parse(string text)
    {
        // Names match by exact case; other text passes through and is read as hex.
        string hex = s_named.GetValueOrDefault(text, text);
        // Doubles each digit: #F80 becomes #FF8800, then #FF8800FF below, which gives 1, 0.533, 0
        // and 1.
        if (hex is ['#', var r, var g, var b])
            hex = $"#{r}{r}{g}{g}{b}{b}";
        if (hex.Length == 7)
            hex += "FF";
        if (hex.Length != 9 || hex[0] != '#' || !uint.TryParse(hex.AsSpan(1), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint bits))
            throw new FormatException($"'{text}' is no colour; write #RRGGBB or one of {string.Join(", ", Names)}");
        return new Color((bits >> 24) / 255f, (bits >> 16 & 255) / 255f, (bits >> 8 & 255) / 255f, (bits & 255) / 255f);
    }

    /// <summary>Hue, saturation and value, each 0 to 1.</summary>
    public static Color FromHsv(Vector3 hsv)
    {
        return new Color(Part(5), Part(3), Part(1));

        // One channel from its place on the hue circle, counted in sixths. For hue 0, red has k =
        // 5 and keeps the full value, while green has k = 3 and loses value times saturation.
        float Part(float n)
        {
            float k = (n + hsv.X * 6) % 6;
            return hsv.Z - hsv.Z * hsv.Y * Math.Clamp(MathF.Min(k, 4 - k), 0, 1);
        }
    }

    public readonly Vector3 ToHsv()
    {
        float most = MathF.Max(R, MathF.Max(G, B)), spread = most - MathF.Min(R, MathF.Min(G, B));
        // Grey has no spread and gets hue 0, which avoids dividing by zero.
        float hue = spread == 0 ? 0 : most == R ? (G - B) / spread : most == G ? 2 + (B - R) / spread : 4 + (R - G) / spread;
        // A red leaning to blue has a negative hue: 1, 0, 0.5 gives -0.5 sixths, wrapped to 0.917.
        return new Vector3((hue / 6 + 1) % 1, most == 0 ? 0 : spread / most, most);
    }

    public readonly Color With(float alpha) => this with { A = alpha };

    public static Color Mix(Color a, Color b, float t) =>
        new(Calc.Mix(a.R, b.R, t), Calc.Mix(a.G, b.G, t), Calc.Mix(a.B, b.B, t), Calc.Mix(a.A, b.A, t));
}
