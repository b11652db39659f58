using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Engine;

/// <summary>Our two weights of one font: 900 for letters, digits and titles, 800 for sentences.</summary>
internal static class Fonts
{
    private static readonly Lazy<Font> s_title = new(() => new Font(900)), s_sentence = new(() => new Font(800));

    /// <summary>The first font of a process takes a tenth of a second, since the drawing library looks at all of the system's fonts. Any thread may open it.</summary>
    public static void WarmUp() => _ = s_title.Value;

    public static SKTypeface Face(int weight) => Of(weight).Face;

    /// <summary>A line with the font's kerning. The shaper isn't made for several threads at once.</summary>
    public static SKShaper.Result Shape(int weight, string line, SKFont font)
    {
        var own = Of(weight);
        using var buffer = new HarfBuzzSharp.Buffer();
        // Not the text itself, which is counted in bytes: then Russian letters lie beyond its end.
        buffer.AddUtf16(line);
        buffer.GuessSegmentProperties();
        lock (own)
            return own.Shaper.Shape(buffer, font);
    }

    private static Font Of(int weight) => (weight > 850 ? s_title : s_sentence).Value;

    private sealed class Font
    {
        public readonly SKTypeface Face;
        public readonly SKShaper Shaper;

        public Font(int weight)
        {
            string file = Path.Combine(AppContext.BaseDirectory, "art", $"Nunito-{weight}.ttf");
            Face = SKTypeface.FromFile(file) ?? throw new FileNotFoundException($"The font '{file}' is missing");
            Shaper = new SKShaper(Face);
        }
    }
}
