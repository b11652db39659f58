using System.Globalization;
using SkiaSharp;

namespace Engine;

/// <summary>The outlines of SVG's basic shapes, and its numbers and transforms.</summary>
internal static class Outline
{
    /// <summary>None when the element is no shape.</summary>
    public static SKPath? Of(string kind, Func<string, string?> attribute)
    {
        switch (kind)
        {
            case "path":
                return SKPath.ParseSvgPathData(attribute("d") ?? "") ?? throw new FormatException($"'{attribute("d")}' is no outline");
            case "rect":
                var box = SKRect.Create(Get("x"), Get("y"), Get("width"), Get("height"));
                float x = Get("rx", Get("ry")), y = Get("ry", x);
                return Build(path => path.AddRoundRect(box, MathF.Min(x, box.Width / 2), MathF.Min(y, box.Height / 2)));
            case "circle":
                return Build(path => path.AddCircle(Get("cx"), Get("cy"), Get("r")));
            case "ellipse":
                float rx = Get("rx"), ry = Get("ry");
                return Build(path => path.AddOval(SKRect.Create(Get("cx") - rx, Get("cy") - ry, 2 * rx, 2 * ry)));
            default:
                return null;
        }

        float Get(string name, float other = 0) => Number(attribute(name), other);
    }

    public static float Number(string? text, float other = 0) => string.IsNullOrEmpty(text) ? other
        : float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) ? number
        : throw new FormatException($"'{text}' is no number");

    public static SKColor Colour(string text) => SKColor.TryParse(text, out var colour) ? colour : throw new FormatException($"'{text}' is no colour; write #RRGGBB");

    public static float[] Numbers(string text) =>
        [.. text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries).Select(number => Number(number))];

    /// <summary>"translate(10 20) rotate(30)"</summary>
    public static SKMatrix Transform(string? text)
    {
        var all = SKMatrix.Identity;
        foreach (string part in (text ?? "").Split(')', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            int bracket = part.IndexOf('(');
            // "0 -{up}" with a negative number gives two signs.
            float[] n = Numbers(part[(bracket + 1)..].Replace("--", ""));
            all = all.PreConcat(part[..bracket].Trim(' ', ',') switch
            {
                "translate" => SKMatrix.CreateTranslation(n[0], n.Length > 1 ? n[1] : 0),
                "scale" => SKMatrix.CreateScale(n[0], n.Length > 1 ? n[1] : n[0]),
                "rotate" => n.Length > 2 ? SKMatrix.CreateRotationDegrees(n[0], n[1], n[2]) : SKMatrix.CreateRotationDegrees(n[0]),
                "matrix" => new SKMatrix(n[0], n[2], n[4], n[1], n[3], n[5], 0, 0, 1),
                string other => throw new FormatException($"'{other}' is no transform that drawings use"),
            });
        }
        return all;
    }

    private static SKPath Build(Action<SKPathBuilder> add)
    {
        using var path = new SKPathBuilder();
        add(path);
        return path.Detach();
    }
}
