using SkiaSharp;

namespace Engine;

/// <summary>The soft shadows of paper and stickers, and plain softness.</summary>
/// <param name="Colour">None: the thing itself becomes soft.</param>
internal sealed record Shadow(float Down, float Blur, SKColor? Colour)
{
    /// <summary>Under what can be touched.</summary>
    public static readonly Shadow Lift = new(12, 9, new SKColor(0x2A, 0x1B, 0x5A, 82));

    /// <summary>Of a paper sheet on the one behind.</summary>
    public static readonly Shadow Sheet = new(-6, 18, new SKColor(0x0F, 0x4C, 0x66, 56));

    public static Shadow? Named(string? name) => name switch
    {
        "lift" => Lift,
        "paper" => Sheet,
        "blur8" => new Shadow(0, 8, null),
        "blur20" => new Shadow(0, 20, null),
        _ => null,
    };

    public SKImageFilter Filter() => Colour is { } colour
        ? SKImageFilter.CreateDropShadow(0, Down, Blur, Blur, colour)
        : SKImageFilter.CreateBlur(Blur, Blur);

    /// <summary>The room that a thing and its shadow take.</summary>
    public SKRect Around(SKRect ink)
    {
        float reach = 3 * Blur;
        return new SKRect(ink.Left - reach, ink.Top - reach + MathF.Min(0, Down), ink.Right + reach, ink.Bottom + reach + MathF.Max(0, Down));
    }
}
