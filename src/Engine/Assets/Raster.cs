using SkiaSharp;

namespace Engine;

/// <summary>A sketch as pixels, bottom row first. Made on any thread, then put into a sheet on the main thread.</summary>
internal sealed class Raster : IDisposable
{
    private const int Cell = 32;
    /// <summary>Scenery goes on so many units on each side of its picture: enough for windows three times as high as wide, and for two screens side by side.</summary>
    private const float Beyond = 34;
    /// <summary>Of these its pattern is repeated: enough for two screens side by side.</summary>
    private const float Repeated = 8;
    private const int Large = 512 * 512;
    /// <summary>When less than this share of a huge picture is coloured, its parts move together.</summary>
    private const float Sparse = 0.6f;
    private const int Huge = 8 * Large, MostMoved = 4 * Cell;

    private SKSurface _surface;
    private SKPixmap _pixels;
    private readonly List<(SKRectI Box, bool IsOpaque)> _cells = [];
    private readonly Sketch _sketch;
    private SKRectI _box;
    /// <summary>Where each part stands, if they don't stand as in the picture.</summary>
    private (int X, int Y)[]? _moved;

    public Raster(Sketch sketch, float scale)
    {
        (_sketch, Scale) = (sketch, scale);
        _box = BoxOf(sketch, scale);
        _surface = SKSurface.Create(new SKImageInfo(_box.Width, _box.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        var canvas = _surface.Canvas;
        canvas.Translate(-_box.Left, _box.Bottom);
        canvas.Scale(scale, -scale);
        canvas.DrawPicture(sketch.Picture);
        _pixels = _surface.PeekPixels();
        if (sketch.View == null && sketch.Border == Vector4.Zero)
            Trim();
        if (IsLarge && sketch.Border == Vector4.Zero)
            FindCells();
        else
            _cells.Add((SKRectI.Create(Width, Height), false));
        SheetHeight = Height;
        if (sketch.View == null && Width * Height > Huge && _cells.Sum(part => part.Box.Width * part.Box.Height) < Width * Height * Sparse)
            MoveTogether();
    }

    /// <summary>Pixels for each pixel of the drawing.</summary>
    public float Scale { get; }

    public int Width => _box.Width;

    public int Height => _box.Height;

    /// <summary>What a sheet of its own needs: less when its parts move together.</summary>
    public int SheetHeight { get; private set; }

    /// <summary>Large ones get a sheet of their own, and only what is coloured in them is drawn.</summary>
    public bool IsLarge => _box.Width * _box.Height > Large || _box.Width > Sheet.SharedWidth || _box.Height > Sheet.SharedHeight || _sketch.View != null;

    /// <summary>The sketch's body as a texture of its own, stretched by a hair to whole pixels.</summary>
    public static Texture Whole(Sketch sketch, float scale = Pictures.PictureUnit / Pictures.DrawingUnit)
    {
        var body = sketch.Body;
        var texture = new Texture(Math.Max(1, (int)MathF.Round(body.Width * scale)), Math.Max(1, (int)MathF.Round(body.Height * scale))) { EndsClear = true };
        var info = new SKImageInfo(texture.Width, texture.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var surface = SKSurface.Create(info);
        surface.Canvas.Scale(texture.Width / body.Width, -texture.Height / body.Height);
        surface.Canvas.Translate(-body.Left, -body.Bottom);
        surface.Canvas.DrawPicture(sketch.Picture);
        unsafe
        {
            fixed (byte* first = texture.Pixels)
                surface.ReadPixels(info.WithAlphaType(SKAlphaType.Unpremul), (nint)first, info.RowBytes, 0, 0);
        }
        return texture;
    }

    /// <summary>Puts its pixels at x, y of a sheet.</summary>
    public void Write(Sheet sheet, int x, int y)
    {
        if (_moved == null)
            Write(SKRectI.Create(Width, Height), x, y);
        else
            for (int i = 0; i < _moved.Length; i++)
                Write(WithNeighbours(_cells[i].Box), _moved[i].X, _moved[i].Y);

        void Write(SKRectI box, int x, int y) =>
            sheet.Write(x, y, box.Width, box.Height, _pixels.GetPixels(box.Left, box.Top), _pixels.RowBytes / 4);
    }

    /// <summary>Where its pixels are when they stand at x, y of a sheet.</summary>
    public Slot In(Sheet sheet, int x, int y) => new(sheet, null, Scale * Pictures.DrawingUnit, Parts(x, y, sheet.Width, sheet.Height))
    {
        // Scenery has more parts than pixels, and is hardly ever turned.
        Uncut = _cells.Count > 1 && _sketch.View == null && _moved == null ? [PartOf(SKRectI.Create(Width, Height), false, x, y, sheet.Width, sheet.Height)] : null,
    };

    private Part[] Parts(int x, int y, int sheetWidth, int sheetHeight)
    {
        var parts = new List<Part>();
        for (int i = 0; i < _cells.Count; i++)
        {
            var (cells, isOpaque) = _cells[i];
            if (_moved != null)
                (x, y) = (_moved[i].X - WithNeighbours(cells).Left, _moved[i].Y - WithNeighbours(cells).Top);
            var part = PartOf(cells, isOpaque, x, y, sheetWidth, sheetHeight);
            parts.Add(part);
            if (_sketch.View is { } view)
                GoOn(cells, part, view);
        }
        // Opaque ones together, so that blending is switched once.
        return [.. parts.OrderBy(part => !part.IsOpaque)];

        // In very wide windows the drawing's pattern is repeated, then its first and last column go on: by then all hills are level.
        void GoOn(SKRectI cells, Part part, SKRect view)
        {
            var (place, uv, _) = part;
            float halfPixel = 0.5f / sheetWidth, unit = Scale * Pictures.DrawingUnit, period = _sketch.Period / Pictures.DrawingUnit;
            int repeats = period > 0 ? (int)MathF.Ceiling(Repeated / period) : 0;
            GoUpAndDown(cells, part, view);
            Repeat(-1, 0, period);
            Repeat(1, Width / unit - period, Width / unit);
            float reach = repeats * period;
            if (cells.Left == 0)
                Add(part with { Place = place with { X = place.X - reach - Beyond, Width = Beyond }, Uv = uv with { X = uv.X + halfPixel, Width = 0 } });
            if (cells.Right == Width)
                Add(part with { Place = place with { X = place.X + place.Width + reach, Width = Beyond }, Uv = uv with { X = uv.X + uv.Width - halfPixel, Width = 0 } });

            // What lies between two places, counted from the picture's left side, comes again and again on one side.
            void Repeat(int side, float from, float to)
            {
                float start = MathF.Max(from, cells.Left / unit) - cells.Left / unit, width = MathF.Min(to, cells.Right / unit) - cells.Left / unit - start;
                if (width <= 0)
                    return;
                var cut = part with
                {
                    Place = place with { X = place.X + start, Width = width },
                    Uv = uv with { X = uv.X + start / place.Width * uv.Width, Width = width / place.Width * uv.Width },
                };
                for (int i = 1; i <= repeats; i++)
                    Add(cut with { Place = cut.Place with { X = cut.Place.X + side * i * period } });
            }

            void Add(Part side)
            {
                parts.Add(side);
                GoUpAndDown(cells, side, view);
            }
        }

        // In high ones the first and last row.
        void GoUpAndDown(SKRectI cells, Part part, SKRect view)
        {
            var (place, uv, _) = part;
            float halfPixel = 0.5f / sheetHeight;
            if (cells.Top == 0 && _sketch.Body.Bottom >= view.Bottom - 1)
                parts.Add(part with { Place = place with { Y = place.Y - Beyond, Height = Beyond }, Uv = uv with { Y = uv.Y + halfPixel, Height = 0 } });
            if (cells.Bottom == Height && _sketch.Body.Top <= view.Top + 1)
                parts.Add(part with { Place = place with { Y = place.Y + place.Height, Height = Beyond }, Uv = uv with { Y = uv.Y + uv.Height - halfPixel, Height = 0 } });
        }
    }

    private Part PartOf(SKRectI cells, bool isOpaque, int x, int y, int sheetWidth, int sheetHeight)
    {
        float unit = Scale * Pictures.DrawingUnit;
        var place = new Rect((_box.Left + cells.Left) / unit - _sketch.Pivot.X / Pictures.DrawingUnit, _sketch.Pivot.Y / Pictures.DrawingUnit - (_box.Bottom - cells.Top) / unit,
            cells.Width / unit, cells.Height / unit);
        var uv = new Rect((x + cells.Left) / (float)sheetWidth, (y + cells.Top) / (float)sheetHeight, cells.Width / (float)sheetWidth, cells.Height / (float)sheetHeight);
        return new Part(place, uv, isOpaque);
    }

    public void Dispose()
    {
        _pixels.Dispose();
        _surface.Dispose();
    }

    private static SKRectI BoxOf(Sketch sketch, float scale)
    {
        var ink = sketch.Ink;
        if (sketch.View is not { } view)
            // One clear pixel around it, for smooth edges.
            return new SKRectI((int)MathF.Floor(ink.Left * scale) - 1, (int)MathF.Floor(ink.Top * scale) - 1, (int)MathF.Ceiling(ink.Right * scale) + 1, (int)MathF.Ceiling(ink.Bottom * scale) + 1);
        // Only whole pixels, since they go on above and below; but one at least, in windows as small as a stamp.
        int left = (int)MathF.Ceiling((view.Left - Horizon.Beyond) * scale), top = (int)MathF.Ceiling(MathF.Max(ink.Top, view.Top) * scale);
        return new SKRectI(left, top, Math.Max(left + 1, (int)MathF.Floor((view.Right + Horizon.Beyond) * scale)),
            Math.Max(top + 1, (int)MathF.Floor(MathF.Min(ink.Bottom, view.Bottom) * scale)));
    }

    // How far shadows and wide lines reach is only known roughly before they are drawn. What stays clear beyond the body would take memory, and time in every frame.
    private unsafe void Trim()
    {
        var body = _sketch.Body;
        int left = Math.Max(0, (int)MathF.Floor(body.Left * Scale) - _box.Left), right = Math.Min(Width, (int)MathF.Ceiling(body.Right * Scale) - _box.Left);
        int bottom = Math.Max(0, _box.Bottom - (int)MathF.Ceiling(body.Bottom * Scale)), top = Math.Min(Height, _box.Bottom - (int)MathF.Floor(body.Top * Scale));
        for (int y = 0; y < Height; y++)
        {
            var row = new ReadOnlySpan<uint>((uint*)_pixels.GetPixels(0, y), Width);
            int first = row.IndexOfAnyExcept(0u);
            if (first < 0)
                continue;
            (left, right) = (Math.Min(left, first), Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1));
            (bottom, top) = (Math.Min(bottom, y), Math.Max(top, y + 1));
        }
        // One clear pixel around it, for smooth edges.
        (left, bottom, right, top) = (Math.Max(0, left - 1), Math.Max(0, bottom - 1), Math.Min(Width, right + 1), Math.Min(Height, top + 1));
        if (right - left == Width && top - bottom == Height)
            return;
        _box = new SKRectI(_box.Left + left, _box.Bottom - top, _box.Left + right, _box.Bottom - bottom);
        var (whole, pixels) = (_surface, _pixels);
        _surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        _surface.Canvas.DrawSurface(whole, -left, -bottom);
        _pixels = _surface.PeekPixels();
        pixels.Dispose();
        whole.Dispose();
    }

    // Rows of equal cells become one part; the same run in the row above makes it higher.
    private void FindCells()
    {
        var open = new List<(SKRectI Box, bool IsOpaque)>();
        for (int y = 0; y < Height; y += Cell)
        {
            int bottom = Math.Min(y + Cell, Height);
            var runs = new List<(SKRectI Box, bool IsOpaque)>();
            for (int x = 0; x < Width; x += Cell)
            {
                int right = Math.Min(x + Cell, Width);
                if (Look(x, y, right, bottom) is not { } isOpaque)
                    continue;
                if (runs.Count > 0 && runs[^1].IsOpaque == isOpaque && runs[^1].Box.Right == x)
                    runs[^1] = (new SKRectI(runs[^1].Box.Left, y, right, bottom), isOpaque);
                else
                    runs.Add((new SKRectI(x, y, right, bottom), isOpaque));
            }
            for (int i = 0; i < runs.Count; i++)
            {
                var (box, isOpaque) = runs[i];
                int below = open.FindIndex(part => part.IsOpaque == isOpaque && part.Box.Left == box.Left && part.Box.Right == box.Right);
                if (below < 0)
                    continue;
                runs[i] = (new SKRectI(box.Left, open[below].Box.Top, box.Right, bottom), isOpaque);
                open.RemoveAt(below);
            }
            _cells.AddRange(open);
            open = runs;
        }
        _cells.AddRange(open);
    }

    // A frame around nothing, like the front of a house, would waste most of its sheet.
    private void MoveTogether()
    {
        // Of about the same height they fill rows well.
        for (int i = 0; i < _cells.Count; i++)
        {
            var (box, isOpaque) = _cells[i];
            if (box.Height <= MostMoved)
                continue;
            _cells[i] = (box with { Bottom = box.Top + MostMoved }, isOpaque);
            _cells.Add((box with { Top = box.Top + MostMoved }, isOpaque));
        }
        _cells.Sort((a, b) => b.Box.Height - a.Box.Height);
        _moved = new (int, int)[_cells.Count];
        int x = 0, y = 0, height = 0;
        for (int i = 0; i < _moved.Length; i++)
        {
            var box = WithNeighbours(_cells[i].Box);
            if (x + box.Width > Width)
                (x, y, height) = (0, y + height, 0);
            _moved[i] = (x, y);
            x += box.Width;
            height = Math.Max(height, box.Height);
        }
        SheetHeight = y + height;
    }

    // The pixels around it shine through at its edges.
    private SKRectI WithNeighbours(SKRectI box) =>
        new(Math.Max(0, box.Left - 1), Math.Max(0, box.Top - 1), Math.Min(Width, box.Right + 1), Math.Min(Height, box.Bottom + 1));

    /// <summary>Whether all is opaque; none when nothing is coloured.</summary>
    private unsafe bool? Look(int left, int bottom, int right, int top)
    {
        uint all = uint.MaxValue, any = 0;
        for (int y = bottom; y < top; y++)
        {
            var row = new ReadOnlySpan<uint>((uint*)_pixels.GetPixels(left, y), right - left);
            foreach (uint pixel in row)
            {
                all &= pixel;
                any |= pixel;
            }
        }
        return any == 0 ? null : all >> 24 == 255;
    }
}
