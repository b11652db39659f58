using SkiaSharp;

namespace Engine;

/// <summary>How shapes are filled and lined, as far as groups hand it down.</summary>
internal readonly record struct Style(string Fill, string Line)
{
    public const string None = "none";

    public static readonly Style Plain = new("#000000", None) { FillOpacity = 1, LineOpacity = 1, Width = 1, Miter = 4 };

    public float FillOpacity { get; init; }

    public float LineOpacity { get; init; }

    public float Width { get; init; }

    public float Miter { get; init; }

    public SKStrokeCap Cap { get; init; }

    public SKStrokeJoin Join { get; init; }

    public float[]? Dashes { get; init; }

    public bool EvenOdd { get; init; }

    public bool HasLine => Line != None && Width > 0;

    /// <summary>With what an element says itself.</summary>
    public Style With(Func<string, string?> attribute) => new(attribute("fill") ?? Fill, attribute("stroke") ?? Line)
    {
        FillOpacity = Outline.Number(attribute("fill-opacity"), FillOpacity),
        LineOpacity = Outline.Number(attribute("stroke-opacity"), LineOpacity),
        Width = Outline.Number(attribute("stroke-width"), Width),
        Miter = Outline.Number(attribute("stroke-miterlimit"), Miter),
        Cap = attribute("stroke-linecap") switch { null => Cap, "round" => SKStrokeCap.Round, "square" => SKStrokeCap.Square, _ => SKStrokeCap.Butt },
        Join = attribute("stroke-linejoin") switch { null => Join, "round" => SKStrokeJoin.Round, "bevel" => SKStrokeJoin.Bevel, _ => SKStrokeJoin.Miter },
        Dashes = attribute("stroke-dasharray") switch { null => Dashes, None or "0" => null, string dashes => Outline.Numbers(dashes) },
        EvenOdd = attribute("fill-rule") switch { null => EvenOdd, string rule => rule == "evenodd" },
    };
}
