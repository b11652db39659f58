namespace RodIroze.Games.DrawSymbol;

/// <summary>
/// A picture of distances: each pixel knows how far the nearest stroke is. Shaders make strokes of any width out of it, and strokes that touch melt into one.
/// </summary>
public sealed class StrokeField
{
    /// <summary>Farther strokes don't count.</summary>
    private const float Reach = 1.6f;
    private const float PixelsPerUnit = 17.5f;

    private readonly float[] _squares;
    private readonly Texture _texture;

    /// <param name="size">In units, around the middle.</param>
    public StrokeField(Vector2 size)
    {
        _texture = new Texture((int)(size.X * PixelsPerUnit), (int)(size.Y * PixelsPerUnit), PixelKind.Alpha);
        _squares = new float[_texture.Width * _texture.Height];
        Sprite = new Sprite(_texture, new Rect(0, 0, _texture.Width, _texture.Height), new Vector2(0.5f), PixelsPerUnit);
        Clear();
    }

    public Sprite Sprite { get; }

    public void Clear() => Array.Fill(_squares, Reach * Reach);

    public void Add(ReadOnlySpan<Vector3> line)
    {
        for (int i = 1; i < line.Length; i++)
            Add(new Vector2(line[i - 1].X, line[i - 1].Y), new Vector2(line[i].X, line[i].Y));
    }

    /// <summary>Makes the changes visible.</summary>
    public void Show()
    {
        var pixels = _texture.Pixels;
        for (int i = 0; i < pixels.Length; i++)
            pixels[i] = (byte)(255 * MathF.Sqrt(_squares[i]) / Reach);
        _texture.Upload();
    }

    private void Add(Vector2 from, Vector2 to)
    {
        var way = to - from;
        float square = way.LengthSquared();
        Vector2 low = Vector2.Min(from, to) - new Vector2(Reach), high = Vector2.Max(from, to) + new Vector2(Reach);
        int bottom = Row(low.Y), top = Row(high.Y), left = Column(low.X), right = Column(high.X);
        for (int row = bottom; row < top; row++)
        {
            for (int column = left; column < right; column++)
            {
                var place = new Vector2(column + 0.5f - _texture.Width / 2f, row + 0.5f - _texture.Height / 2f) / PixelsPerUnit - from;
                float share = square > 0 ? Math.Clamp(Vector2.Dot(place, way) / square, 0, 1) : 0;
                ref float nearest = ref _squares[row * _texture.Width + column];
                nearest = MathF.Min(nearest, (place - way * share).LengthSquared());
            }
        }
    }

    private int Column(float x) => Math.Clamp((int)(x * PixelsPerUnit + _texture.Width / 2f), 0, _texture.Width);

    private int Row(float y) => Math.Clamp((int)(y * PixelsPerUnit + _texture.Height / 2f), 0, _texture.Height);
}
