using SkiaSharp;

namespace Engine;

/// <summary>
/// Lets scenery go on beyond the sides of its drawing, for wide windows: a hill that is cut off there runs on smoothly and levels out,
/// a rope or the line of a floor goes straight on.
/// </summary>
/// <param name="Left">The drawing's left side, in the units of the shape that goes on. So is the right one.</param>
/// <param name="Pixel">A pixel of the drawing in these units.</param>
internal readonly record struct Horizon(float Left, float Right, float Pixel)
{
    /// <summary>So far it goes on, in the drawing's pixels.</summary>
    public const float Beyond = 420;

    /// <summary>What is narrower and ends at a side is a thing: a cupboard, a curtain.</summary>
    private const float LeastWidth = 640;
    /// <summary>Slopes level out within this distance.</summary>
    private const float Levelling = 70;
    private const float Steepest = 1.2f;

    public SKPath Continue(SKPath shape, bool isFilled)
    {
        var bounds = shape.TightBounds;
        if (bounds.Width < LeastWidth * Pixel || (bounds.Left > Left + Pixel && bounds.Right < Right - Pixel))
            return new SKPath(shape);
        using var result = new SKPathBuilder();
        foreach (var contour in Contour.Of(shape, isFilled))
        {
            if (contour.IsClosed)
                GoRound(contour, result);
            else
                Lengthen(contour, result);
        }
        return result.Detach();
    }

    // Where the shape was cut off at a side, its outline takes the way round outside.
    private void GoRound(Contour contour, SKPathBuilder result)
    {
        result.MoveTo(contour.Start);
        for (int i = 0; i < contour.Count; i++)
        {
            var (start, end) = (contour[i].Start, contour[i].End);
            int side = contour[i].Verb == SKPathVerb.Line && SideOf(start) == SideOf(end) ? SideOf(start) : 0;
            if (side == 0)
            {
                contour[i].AddTo(result);
                continue;
            }
            float far = Far(side), step = side * Levelling * Pixel;
            SKPoint up = Level(start, start - contour[i - 1].BeforeEnd, step), down = Level(end, end - contour[i + 1].AfterStart, step);
            result.CubicTo(up, new SKPoint(far - step, up.Y), new SKPoint(far, up.Y));
            result.LineTo(far, down.Y);
            result.CubicTo(new SKPoint(far - step, down.Y), down, end);
        }
        result.Close();
    }

    private void Lengthen(Contour line, SKPathBuilder result)
    {
        result.MoveTo(Straight(line.Start, line.Start - line[0].AfterStart));
        result.LineTo(line.Start);
        for (int i = 0; i < line.Count; i++)
            line[i].AddTo(result);
        result.LineTo(Straight(line.End, line.End - line[^1].BeforeEnd));
    }

    // -1: at or beyond the left side, 1: the right one, 0: inside, or so far out that nobody sees it.
    private int SideOf(SKPoint point) =>
        point.X <= Left + Pixel && point.X > Far(-1) ? -1 : point.X >= Right - Pixel && point.X < Far(1) ? 1 : 0;

    private float Far(int side) => side < 0 ? Left - Beyond * Pixel : Right + Beyond * Pixel;

    private static SKPoint Level(SKPoint from, SKPoint direction, float step) =>
        new(from.X + step, from.Y + (direction.X == 0 ? 0 : step * Math.Clamp(direction.Y / direction.X, -Steepest, Steepest)));

    private SKPoint Straight(SKPoint end, SKPoint direction)
    {
        int side = SideOf(end);
        // What stands upright at a side ends there.
        if (side == 0 || side * direction.X <= MathF.Abs(direction.Y) / 2)
            return end;
        float far = Far(side);
        return new SKPoint(far, end.Y + (far - end.X) * direction.Y / direction.X);
    }
}
