using Quarn.Fx.Sprites;
using Quarn.Fx.Sprites.SdfPipeline;
using Quarn.Game.Coloring.Core;

namespace Outlines;

/// <summary>Draws the lines of a picture of flat colours: between any two of them, all equally wide. What is nearly black is ink itself.</summary>
internal sealed class PaintedPicture
{
    /// <summary>Lines are smooth because the picture is read larger than it will be.</summary>
    public const int Scale = 2;

    private const int MostColors = 128;
    private const float SameColor = 24, Line = 14, Reach = 32;
    /// <summary>In pixels of the finished picture: what is smaller no finger would hit.</summary>
    private const int Fingertip = 700, Narrow = 16;
    private const float Dark = 0.3f;

    private readonly RGBAPaletteImage _areas;

    public PaintedPicture(RGBAImage picture)
    {
        _areas = new RGBAPaletteImage(picture, FindPalette(picture), SameColor);
        while (MergeSmallAreas())
        {
            // What has grown together may still be small.
        }
        var ink = DrawLines().DownSample(Scale);
        Width = ink.Width;
        Values = [.. ink.Pixels.Select(pixel => (byte)(3 - (int)(pixel.A * 3 + 0.5f)))];
        foreach (var region in Regions.Find(Values, Width))
            if (region.Count < Fingertip || !IsWide(region))
                region.ForEach(at => Values[at] = 0);
            else
                Colors.Add(ColorOf(region));
    }

    public int Width { get; }

    /// <summary>From 0, ink, to 3, paper.</summary>
    public byte[] Values { get; }

    /// <summary>Of each region.</summary>
    public List<string> Colors { get; } = [];

    // Mixed colours at the edges of shapes are seldom, or near to those they are mixed of.
    private static RGBAPalette FindPalette(RGBAImage picture)
    {
        var all = RGBAPaletteImage.CreateMajorPalette(picture, MostColors);
        var palette = new RGBAPalette();
        for (int i = 0; i < all.Count; i++)
            if (all.GetColor(i) is { Count: > Fingertip } color && palette.FindClosestColor(color.Color, SameColor) == null)
                palette.AddColor(color.Color);
        return palette;
    }

    private bool IsInk(int at)
    {
        var color = _areas.GetColor(Index(at)).ToColor();
        return MathF.Max(color.R, MathF.Max(color.G, color.B)) < Dark;
    }

    private byte Index(int at) => _areas[at % _areas.Width, at / _areas.Width];

    // Glints and shades take the colour around them.
    private bool MergeSmallAreas()
    {
        int count = _areas.Width * _areas.Height;
        bool isMerged = false;
        foreach (var area in Regions.Find(count, _areas.Width, _ => true, (one, other) => Index(one) == Index(other)))
        {
            if (area.Count >= Fingertip * Scale * Scale || IsInk(area[0]))
                continue;
            byte own = Index(area[0]);
            var around = area.SelectMany(at => Regions.Neighbours(at, count, _areas.Width)).Select(Index).Where(index => index != own)
                .GroupBy(index => index).MaxBy(group => group.Count());
            // None when a neighbour has taken its colour just now.
            if (around == null)
                continue;
            foreach (int at in area)
                _areas[at % _areas.Width, at / _areas.Width] = around.Key;
            isMerged = true;
        }
        return isMerged;
    }

    private RGBAImage DrawLines()
    {
        int width = _areas.Width, count = width * _areas.Height;
        var edges = new RGBAImage(width, _areas.Height);
        for (int at = 0; at < count; at++)
            if (!IsInk(at) && Regions.Neighbours(at, count, width).Any(next => next > at && Index(next) != Index(at) && !IsInk(next)))
                edges.Pixels[at] = Color.White;
        var distances = QuarnSdfGenerator.Generate(edges, Reach, Reach, 1);
        for (int at = 0; at < count; at++)
        {
            float distance = (0.5f - distances.Pixels[at].A) * 2 * Reach;
            edges.Pixels[at] = Color.White with { A = IsInk(at) ? 1 : Math.Clamp(Line * Scale / 2 - distance + 0.5f, 0, 1) };
        }
        return edges;
    }

    // Whether anything is left when its edge is taken away again and again.
    private bool IsWide(List<int> region)
    {
        HashSet<int> left = [.. region];
        for (int i = 0; i < Narrow / 2; i++)
            left.ExceptWith(left.Where(at => Regions.Neighbours(at, Values.Length, Width).Any(next => !left.Contains(next))).ToList());
        return left.Count > 0;
    }

    private string ColorOf(List<int> region)
    {
        var color = _areas.GetColor(region.Select(at => _areas[at % Width * Scale, at / Width * Scale]).GroupBy(index => index).MaxBy(group => group.Count())!.Key);
        return $"#{color.R:X2}{color.G:X2}{color.B:X2}";
    }
}
