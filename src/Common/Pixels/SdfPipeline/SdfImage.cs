namespace Quarn.Fx.Sprites.SdfPipeline;

/// <summary>
/// The distance of each pixel to the nearest shape. Two walks over the picture carry the way to it from neighbour to neighbour;
/// the opacity of half-covered pixels tells where in them the edge runs.
/// </summary>
internal sealed class SdfImage
{
    private const float Eps = 0.001f, Far = 1_000_000;

    private readonly int _width, _height;
    private readonly SdfPixel[] _pixels;

    /// <param name="isInverse">What is clear is the shape.</param>
    public SdfImage(RGBAImage source, bool isInverse)
    {
        (_width, _height) = (source.Width, source.Height);
        _pixels = Array.ConvertAll(source.Pixels, color => new SdfPixel { Alpha = isInverse ? 1 - color.A : color.A });
    }

    /// <summary>0 inside the shape.</summary>
    public float this[int pixel] => _pixels[pixel].Distance;

    public void Measure(float exactDistance)
    {
        FindEdges();
        for (int y = 1; y < _height; y++)
        {
            for (int x = 0; x < _width; x++)
                Ask(x, y, [(-1, 0), (-1, -1), (0, -1), (1, -1)]);
            for (int x = _width - 2; x >= 0; x--)
                Ask(x, y, [(1, 0)]);
        }
        for (int y = _height - 2; y >= 0; y--)
        {
            for (int x = _width - 1; x >= 0; x--)
                Ask(x, y, [(1, 0), (1, 1), (0, 1), (-1, 1)]);
            for (int x = 1; x < _width; x++)
                Ask(x, y, [(-1, 0)]);
        }
        MakeExact(MathF.Max(1, exactDistance));
    }

    private void FindEdges()
    {
        for (int i = 0; i < _pixels.Length; i++)
        {
            ref var pixel = ref _pixels[i];
            if (pixel.Alpha is > 0 and < 1)
                pixel.Gradient = Gradient(i % _width, i / _width);
            pixel.Distance = pixel.Alpha <= 0 ? Far : pixel.Alpha >= 1 ? 0 : ApproximateEdgeDelta(pixel.Gradient, pixel.Alpha);
        }
    }

    // Across the edge, to where there is more of the shape.
    private Vector2 Gradient(int x, int y)
    {
        if (x == 0 || y == 0 || x == _width - 1 || y == _height - 1)
            return Vector2.Zero;
        const float Side = 1.41421356f;
        float rising = At(1, 1) - At(-1, -1), falling = At(1, -1) - At(-1, 1);
        var gradient = new Vector2(rising + falling + Side * (At(1, 0) - At(-1, 0)), rising - falling + Side * (At(0, 1) - At(0, -1)));
        return gradient.Length() > 0.00001f ? Vector2.Normalize(gradient) : Vector2.Zero;

        float At(int dx, int dy) => _pixels[(y + dy) * _width + x + dx].Alpha;
    }

    // Whether a neighbour knows a shorter way.
    private void Ask(int x, int y, ReadOnlySpan<(int X, int Y)> neighbours)
    {
        ref var pixel = ref _pixels[y * _width + x];
        foreach (var (stepX, stepY) in neighbours)
        {
            if (pixel.Distance <= 0 || x + stepX < 0 || x + stepX >= _width)
                continue;
            var neighbour = _pixels[(y + stepY) * _width + x + stepX];
            int dx = neighbour.DX - stepX, dy = neighbour.DY - stepY;
            float alpha = _pixels[(y - dy) * _width + x - dx].Alpha;
            if ((dx == 0 && dy == 0) || alpha == 0)
                continue;
            var way = new Vector2(dx, dy);
            float distance = way.Length() + ApproximateEdgeDelta(way, alpha);
            if (distance < pixel.Distance)
                (pixel.Distance, pixel.DX, pixel.DY) = (distance, dx, dy);
        }
    }

    // The nearest point of the edge may lie beside the straight way to its pixel.
    private void MakeExact(float within)
    {
        for (int i = 0; i < _pixels.Length; i++)
        {
            ref var pixel = ref _pixels[i];
            if ((pixel.DX == 0 && pixel.DY == 0) || pixel.Distance >= within)
                continue;
            var edge = _pixels[i - pixel.DY * _width - pixel.DX];
            var across = edge.Gradient;
            if (MathF.Abs(across.X) < Eps && MathF.Abs(across.Y) < Eps)
                continue;
            float depth = ApproximateEdgeDelta(across, edge.Alpha), along = pixel.DY * across.X - pixel.DX * across.Y;
            var point = new Vector2(along * across.Y - depth * across.X, -along * across.X - depth * across.Y);
            if (MathF.Abs(point.X) <= 0.5f && MathF.Abs(point.Y) <= 0.5f)
                pixel.Distance = (new Vector2(pixel.DX, pixel.DY) + point).Length();
        }
    }

    // From a pixel's middle to an edge that covers this part of it.
    private static float ApproximateEdgeDelta(Vector2 across, float alpha)
    {
        if (MathF.Abs(across.X) < Eps || MathF.Abs(across.Y) < Eps)
            return 0.5f - alpha;
        across = Vector2.Abs(Vector2.Normalize(across));
        float less = MathF.Min(across.X, across.Y), more = MathF.Max(across.X, across.Y), corner = less / more / 2;
        if (alpha < corner)
            return (less + more) / 2 - MathF.Sqrt(2 * less * more * alpha);
        return alpha < 1 - corner ? (0.5f - alpha) * more : MathF.Sqrt(2 * less * more * (1 - alpha)) - (less + more) / 2;
    }

    private struct SdfPixel
    {
        public float Alpha, Distance;
        public Vector2 Gradient;
        /// <summary>The way from the pixel that holds the nearest edge.</summary>
        public int DX, DY;
    }
}
