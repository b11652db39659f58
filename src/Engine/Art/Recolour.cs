using System.Xml.Linq;
using SkiaSharp;

namespace Engine;

/// <summary>Gives a picture another main colour. Greys, black, white and far hues (a beak, a leaf) stay.</summary>
internal static class Recolour
{
    private const float Related = 40;

    public static void Towards(IEnumerable<XElement> shapes, string target, Dictionary<string, string> swaps)
    {
        var filled = shapes.Where(shape => Fill(shape) != null).ToList();
        if (Main(filled) is not { } main)
            return;
        SKColor.Parse(main).ToHsl(out float mainHue, out float mainSaturation, out float mainLight);
        SKColor.Parse(target).ToHsl(out float hue, out float saturation, out float light);
        foreach (string fill in filled.Select(shape => Fill(shape)!).Distinct())
        {
            SKColor.Parse(fill).ToHsl(out float h, out float s, out float l);
            float away = (h - mainHue + 540) % 360 - 180;
            if (!IsColourful(s, l) || MathF.Abs(away) > Related)
                continue;
            var colour = SKColor.FromHsl((hue + away / 2 + 360) % 360, Math.Clamp(saturation * (s / MathF.Max(mainSaturation, 1)), 0, 100),
                Math.Clamp(light + (l - mainLight) * 0.9f, 4, 97));
            swaps[fill] = $"#{colour.Red:x2}{colour.Green:x2}{colour.Blue:x2}";
        }
    }

    private static string? Fill(XElement shape) => shape.Attribute("fill")?.Value is ['#', ..] fill && fill.Length == 7 ? fill.ToLowerInvariant() : null;

    private static bool IsColourful(float saturation, float light) => saturation >= 18 && light is >= 12 and <= 96;

    // The colour of the largest shape.
    private static string? Main(List<XElement> shapes)
    {
        string? main = null;
        float largest = 0;
        foreach (var shape in shapes)
        {
            SKColor.Parse(Fill(shape)).ToHsl(out _, out float saturation, out float light);
            if (!IsColourful(saturation, light))
                continue;
            using var path = Outline.Of(shape.Name.LocalName, name => shape.Attribute(name)?.Value);
            if (path == null)
                continue;
            var box = path.TightBounds;
            if (box.Width * box.Height <= largest)
                continue;
            largest = box.Width * box.Height;
            main = Fill(shape);
        }
        return main;
    }
}
