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
        var (from, to) = (SKColor.Parse(main), SKColor.Parse(target));
        foreach (string fill in filled.Select(shape => Fill(shape)!).Distinct())
            if (Change(SKColor.Parse(fill), from, to) is { } colour)
                swaps[fill] = $"#{colour.Red:x2}{colour.Green:x2}{colour.Blue:x2}";
    }

    /// <param name="pixels">Red, green, blue and opacity, a byte each.</param>
    public static void Towards(Span<byte> pixels, string target)
    {
        if (Main(pixels) is not { } main)
            return;
        var to = SKColor.Parse(target);
        for (int i = 0; i < pixels.Length; i += 4)
            if (pixels[i + 3] > 0 && Change(new SKColor(pixels[i], pixels[i + 1], pixels[i + 2]), main, to) is { } colour)
                (pixels[i], pixels[i + 1], pixels[i + 2]) = (colour.Red, colour.Green, colour.Blue);
    }

    /// <summary>None when it stays.</summary>
    private static SKColor? Change(SKColor colour, SKColor main, SKColor target)
    {
        colour.ToHsl(out float h, out float s, out float l);
        main.ToHsl(out float mainHue, out float mainSaturation, out float mainLight);
        float away = (h - mainHue + 540) % 360 - 180;
        if (!IsColourful(s, l) || MathF.Abs(away) > Related)
            return null;
        target.ToHsl(out float hue, out float saturation, out float light);
        return SKColor.FromHsl((hue + away / 2 + 360) % 360, Math.Clamp(saturation * (s / MathF.Max(mainSaturation, 1)), 0, 100),
            Math.Clamp(light + (l - mainLight) * 0.9f, 4, 97));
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

    // The most frequent one. Tones that hardly differ count together.
    private static SKColor? Main(ReadOnlySpan<byte> pixels)
    {
        const int Tones = 16;
        int[] counts = new int[Tones * Tones * Tones];
        int[] last = new int[counts.Length];
        int most = 0;
        for (int i = 0; i < pixels.Length; i += 4)
        {
            int tone = (pixels[i] / Tones * Tones + pixels[i + 1] / Tones) * Tones + pixels[i + 2] / Tones;
            new SKColor(pixels[i], pixels[i + 1], pixels[i + 2]).ToHsl(out _, out float saturation, out float light);
            if (pixels[i + 3] < 128 || !IsColourful(saturation, light))
                continue;
            last[tone] = i;
            if (++counts[tone] > counts[most])
                most = tone;
        }
        int at = last[most];
        return counts[most] == 0 ? null : new SKColor(pixels[at], pixels[at + 1], pixels[at + 2]);
    }
}
