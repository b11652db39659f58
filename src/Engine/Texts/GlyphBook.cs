using SkiaSharp;

namespace Engine;

/// <summary>Letters as white pixels in the shared sheets, made at the first use of each size.</summary>
internal static class GlyphBook
{
    /// <summary>Half the width of the edge around a letter, as a share of its size.</summary>
    public const float Edge = 0.075f;

    private static readonly Dictionary<Key, Image> s_images = [];

    /// <summary>Sizes go up in steps of a fifth, so that few are needed and none is blurred.</summary>
    public static int Step(float pixels) => Math.Clamp((int)MathF.Ceiling(MathF.Log2(MathF.Max(pixels, 8)) * 4), 12, 36);

    /// <summary>None for letters without ink, like a space.</summary>
    public static Image? Find(ushort glyph, int weight, int step, bool isEdge)
    {
        var key = new Key(glyph, weight, step, isEdge);
        if (s_images.TryGetValue(key, out var known) && known.Sheet is null or { Name: not 0 })
        {
            if (known.Sheet != null)
                known.Sheet.LastUse = Pictures.SceneNumber;
            return known.Sheet == null ? null : known;
        }
        var image = Draw(key);
        s_images[key] = image;
        return image.Sheet == null ? null : image;
    }

    private static Image Draw(Key key)
    {
        float size = MathF.Pow(2, key.Step / 4f);
        using var font = new SKFont(Fonts.Face(key.Weight), size) { Subpixel = true, Hinting = SKFontHinting.None };
        using var path = font.GetGlyphPath(key.Glyph);
        if (path == null || path.IsEmpty)
            return default;
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White, Style = key.IsEdge ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill };
        (paint.StrokeWidth, paint.StrokeJoin) = (2 * Edge * size, SKStrokeJoin.Round);
        var box = path.TightBounds;
        if (key.IsEdge)
            box.Inflate(Edge * size, Edge * size);
        int left = (int)MathF.Floor(box.Left) - 1, bottom = (int)MathF.Ceiling(box.Bottom) + 1;
        int width = (int)MathF.Ceiling(box.Right) + 1 - left, height = bottom - (int)MathF.Floor(box.Top) + 1;
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Translate(-left, bottom);
        surface.Canvas.Scale(1, -1);
        surface.Canvas.DrawPath(path, paint);
        var sheet = Pictures.Reserve(width, height, out int x, out int y);
        using var pixels = surface.PeekPixels();
        sheet.Write(x, y, width, height, pixels.GetPixels());
        return new Image(sheet, new Rect(left / size, -bottom / size, width / size, height / size),
            new Rect((float)x / sheet.Width, (float)y / sheet.Height, (float)width / sheet.Width, (float)height / sheet.Height));
    }

    /// <param name="Place">Around the letter's place on its line, for a text of size 1.</param>
    public readonly record struct Image(Sheet? Sheet, Rect Place, Rect Uv);

    private readonly record struct Key(ushort Glyph, int Weight, int Step, bool IsEdge);
}
