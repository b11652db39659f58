using System.Xml.Linq;
using SkiaSharp;

namespace Engine;

// What colours: shapes, package pictures, letters.
internal sealed partial class Sketcher
{
    private void DrawShape(SKPath shape, Style style)
    {
        style = style with { Fill = Swapped(style.Fill), Line = Swapped(style.Line) };
        if (style.Fill == Style.None && !style.HasLine)
            return;
        var box = shape.TightBounds;
        using var path = InView(shape, style.Fill != Style.None);
        path.FillType = style.EvenOdd ? SKPathFillType.EvenOdd : SKPathFillType.Winding;
        if (_edge is { } edge)
        {
            float width = 2 * edge.Width * edge.Scale / Scale() + (style.HasLine ? style.Width : 0);
            using var fat = new SKPaint { IsAntialias = true, Color = edge.Colour, StrokeWidth = width, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round };
            fat.Style = style.Fill == Style.None ? SKPaintStyle.Stroke : SKPaintStyle.StrokeAndFill;
            _canvas.DrawPath(path, fat);
            Extend(Wider(box, width / 2), Wider(box, width / 2));
            return;
        }
        if (Brush(style.Fill, style.FillOpacity, box) is { } fill)
            using (fill)
                _canvas.DrawPath(path, fill);
        if (style.HasLine && Brush(style.Line, style.LineOpacity, box) is { } line)
        {
            using var dashes = style.Dashes == null ? null : SKPathEffect.CreateDash(Even(style.Dashes), 0);
            using (line)
            {
                line.Style = SKPaintStyle.Stroke;
                (line.StrokeWidth, line.StrokeCap, line.StrokeJoin, line.StrokeMiter, line.PathEffect) = (style.Width, style.Cap, style.Join, style.Miter, dashes);
                _canvas.DrawPath(path, line);
            }
            box = Wider(box, style.Width / 2);
        }
        Extend(box, SKRect.Union(box, path.TightBounds));

        static SKRect Wider(SKRect box, float by) => SKRect.Inflate(box, by, by);

        static float[] Even(float[] dashes) => dashes.Length % 2 == 0 ? dashes : [.. dashes, .. dashes];
    }

    // With what wide windows show beyond the drawing.
    private SKPath InView(SKPath shape, bool isFilled)
    {
        var place = _base.PreConcat(_canvas.TotalMatrix);
        if (_view is not { } view || _inPicture || place.SkewX != 0 || place.SkewY != 0 || place.ScaleX == 0)
            return new SKPath(shape);
        float a = (view.Left - place.TransX) / place.ScaleX, b = (view.Right - place.TransX) / place.ScaleX;
        return new Horizon(MathF.Min(a, b), MathF.Max(a, b), 1 / MathF.Abs(place.ScaleX)).Continue(shape, isFilled);
    }

    private string Swapped(string colour) => _swaps?.GetValueOrDefault(colour.ToLowerInvariant()) ?? colour;

    private SKPaint? Brush(string colour, float opacity, SKRect box)
    {
        if (colour == Style.None)
            return null;
        byte alpha = (byte)Math.Clamp(opacity * 255 + 0.5f, 0, 255);
        if (Reference(colour) is { } id)
            return new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(alpha), Shader = Shader(id, box) };
        return new SKPaint { IsAntialias = true, Color = Outline.Colour(colour == "currentColor" ? "#000000" : colour).WithAlpha(alpha) };
    }

    private SKShader Shader(string id, SKRect box)
    {
        var (definition, use) = Defined(id);
        if (definition.Name.LocalName == "pattern")
        {
            float width = Get("width", 0), height = Get("height", 0);
            var (tile, _, _) = Record(() =>
            {
                foreach (var child in definition.Elements())
                    DrawElement(child, Style.Plain, use);
            });
            return tile.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, SKFilterMode.Linear, SKRect.Create(width, height));
        }
        var stops = definition.Elements().ToList();
        var colours = stops.Select(stop =>
        {
            string colour = Swapped(Attribute(stop, "stop-color", use) ?? "#000000");
            return Outline.Colour(colour).WithAlpha((byte)(255 * Outline.Number(Attribute(stop, "stop-opacity", use), 1)));
        }).ToArray();
        var places = stops.Select(stop => Outline.Number(Attribute(stop, "offset", use))).ToArray();
        var matrix = Attribute(definition, "gradientUnits", use) == "userSpaceOnUse"
            ? SKMatrix.Identity
            : new SKMatrix(box.Width, 0, box.Left, 0, box.Height, box.Top, 0, 0, 1);
        matrix = matrix.PreConcat(Outline.Transform(Attribute(definition, "gradientTransform", use)));
        return definition.Name.LocalName == "radialGradient"
            ? SKShader.CreateRadialGradient(new SKPoint(Get("cx", 0.5f), Get("cy", 0.5f)), Get("r", 0.5f), colours, places, SKShaderTileMode.Clamp, matrix)
            : SKShader.CreateLinearGradient(new SKPoint(Get("x1", 0), Get("y1", 0)), new SKPoint(Get("x2", 1), Get("y2", 0)), colours, places, SKShaderTileMode.Clamp, matrix);

        float Get(string name, float other) => Outline.Number(Attribute(definition, name, use), other);
    }

    private void DrawPicture(XElement element, MacroUse? use)
    {
        string name = Get("name") ?? "";
        var shapes = PictureBook.Find(name) ?? throw new FormatException($"there is no picture '{name}'" + Nearest.Hint(name, PictureBook.Names));
        if (Get("part") is { Length: > 0 } part)
            shapes = Eyes.Part(shapes, part == "eyes");
        float size = Outline.Number(Get("size"), 100), scale = size / PictureBook.Side, rim = Outline.Number(Get("rim"));
        var outer = (_swaps, _inPicture, _edge);
        _inPicture = true;
        _swaps = outer._swaps == null ? [] : new Dictionary<string, string>(outer._swaps);
        if (Get("tint") is { } tint)
            Recolour.Towards(shapes.Descendants(), tint, _swaps);
        foreach (string pair in (Get("swap") ?? "").Split(',', StringSplitOptions.RemoveEmptyEntries))
            _swaps[pair[..pair.IndexOf('>')].ToLowerInvariant()] = pair[(pair.IndexOf('>') + 1)..];
        foreach (string hidden in (Get("hide") ?? "").Split(',', StringSplitOptions.RemoveEmptyEntries))
            _swaps[hidden.ToLowerInvariant()] = Style.None;

        _canvas.Save();
        _canvas.Translate(Outline.Number(Get("x")), Outline.Number(Get("y")));
        _canvas.RotateDegrees(Outline.Number(Get("rot")));
        if (Get("flip") != null)
            _canvas.Scale(-1, 1);
        _canvas.Scale(scale);
        _canvas.Translate(-PictureBook.Side / 2, -PictureBook.Side / 2);
        _canvas.Concat(Outline.Transform(Get("inner")));
        if (outer._edge is { } wider)
        {
            // The edge of a whole drawing: the picture's own rim gets it too.
            _edge = wider with { Width = wider.Width + rim / scale * Scale() / wider.Scale };
            DrawElement(shapes, Style.Plain, null);
        }
        else if (Get("shape") is { } silhouette)
        {
            _edge = new Edge(Outline.Colour(silhouette), rim / scale, Scale());
            DrawElement(shapes, Style.Plain, null);
        }
        else
        {
            if (rim > 0)
            {
                _edge = new Edge(Outline.Colour(Get("rimcolour") ?? "#FFFFFF"), rim / scale, Scale());
                DrawElement(shapes, Style.Plain, null);
            }
            _edge = null;
            DrawElement(shapes, Style.Plain, null);
        }
        _canvas.Restore();
        (_swaps, _inPicture, _edge) = outer;

        string? Get(string attribute) => Attribute(element, attribute, use);
    }

    /// <summary>Letters as outlines. x and y are the middle of the capitals.</summary>
    private void DrawLetters(XElement element, Style style, MacroUse? use)
    {
        float size = Number("size", 60), pen = 0;
        using var font = new SKFont(Fonts.Face((int)Number("w", 900)), size);
        using var line = new SKPathBuilder();
        foreach (char letter in MacroUse.Fill(element.Value, use))
        {
            using var path = font.GetGlyphPath(font.GetGlyph(letter));
            if (path != null)
                line.AddPath(path, pen, 0);
            pen += font.MeasureText(letter.ToString()) + Number("track", 0);
        }
        float left = Attribute(element, "anchor", use) switch { "start" => 0, "end" => -pen, _ => -pen / 2 };
        _canvas.Save();
        _canvas.Translate(Number("x", 0), Number("y", 0));
        _canvas.RotateDegrees(Number("rot", 0));
        _canvas.Translate(left, Attribute(element, "base", use) != null ? 0 : size * 0.353f);
        using (var letters = line.Detach())
            DrawShape(letters, style);
        _canvas.Restore();

        float Number(string name, float other) => Outline.Number(Attribute(element, name, use), other);
    }
}
