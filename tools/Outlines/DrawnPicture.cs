using Quarn.Fx.Sprites;
using Quarn.Fx.Sprites.SdfPipeline;

namespace Outlines;

/// <summary>Brings pictures of pixels to the sheet's size, and gives lines drawn by hand the width of all others.</summary>
internal static class DrawnPicture
{
    public const int Width = 1024, Height = 768;
    private const int Margin = 36;
    private const float Line = 14, Visible = 0.4f;

    /// <summary>Lines of any colour and width, on white paper or on none.</summary>
    /// <returns>Black lines on white.</returns>
    public static RGBAImage Thicken(RGBAImage scan, int scale)
    {
        var ink = new RGBAImage(scan.Width, scan.Height);
        for (int i = 0; i < ink.Pixels.Length; i++)
        {
            var (r, g, b, a) = scan.Pixels[i];
            ink.Pixels[i] = Color.White with { A = (1 - MathF.Min(r, MathF.Min(g, b))) * a };
        }
        // Pale pencil lines get stronger, single specks vanish.
        ink.SquareAlphaFilter();
        ink = Fit(ink.SimpleBlur(default), scale, Color.White with { A = 0 });
        float reach = Line * scale;
        var solid = new QuarnSdfSolidAlpha { AlphaCutoff = Visible };
        var field = new QuarnSdfCreationConfig { PreProcessors = [solid], InsideDistance = reach, OutsideDistance = reach }.Create(ink);
        float missing = MathF.Max(0, Line * scale - WidthOf(solid.Process(ink))) / 2;
        foreach (ref var pixel in field.Pixels.AsSpan())
        {
            float brightness = Math.Clamp((0.5f - pixel.A) * 2 * reach - missing + 0.5f, 0, 1);
            pixel = new Color(brightness, brightness, brightness);
        }
        return field;
    }

    /// <summary>Flat colours without soft edges, so that no mixed ones are left between them.</summary>
    public static RGBAImage Flatten(RGBAImage picture, int scale)
    {
        // Very large ones needn't be read pixel by pixel.
        picture = picture.DownSampleNearestNeighbour(picture.Width / (Width * scale));
        picture = new QuarnSdfSolidAlpha { AlphaCutoff = Visible }.Process(Fit(new QuarnFillTransparentColor().Process(picture), scale, Color.White with { A = 0 }));
        foreach (ref var pixel in picture.Pixels.AsSpan())
            if (pixel.A == 0)
                pixel = Color.White;
        return picture;
    }

    // All that is drawn, as large as the sheet has room for it, in its middle. What runs off its paper runs off the sheet too.
    private static RGBAImage Fit(RGBAImage picture, int scale, Color paper)
    {
        var drawn = picture.SetTransparentPaddings(0, Visible, paper, crop: true, out var box);
        bool runsOff = box.X == 0 || box.Y == 0 || box.X + box.Width == picture.Width || box.Y + box.Height == picture.Height;
        (picture, int margin) = runsOff ? (picture, 0) : (drawn, Margin);
        float size = MathF.Min((Width - 2 * margin) / (float)picture.Width, (Height - 2 * margin) / (float)picture.Height) * scale;
        picture = picture.Resize((int)MathF.Round(picture.Width * size), (int)MathF.Round(picture.Height * size));
        return picture.Crop((picture.Width - Width * scale) / 2, (picture.Height - Height * scale) / 2, Width * scale, Height * scale, paper);
    }

    // A line has two long sides.
    private static float WidthOf(RGBAImage lines)
    {
        int ink = 0, sides = 0;
        for (int y = 1; y < lines.Height; y++)
            for (int x = 1; x < lines.Width; x++)
            {
                ink += (int)lines[x, y].A;
                sides += lines[x, y].A != lines[x - 1, y].A || lines[x, y].A != lines[x, y - 1].A ? 1 : 0;
            }
        return 2f * ink / Math.Max(1, sides);
    }
}
