using CreativeGames.Games.Coloring;

namespace Quarn.Fx.Sprites.Coloring;

/// <summary>A picture that gets its colours by taps, area by area.</summary>
public sealed class QuarnColoringSprite : Component, IClickable
{
    [FromScene] private Picture _areas;
    [FromScene] private Picture _contour;
    [FromScene] private Speaker _speaker;
    /// <summary>Fly out where a colour comes.</summary>
    [FromScene] private Particles _sparks;
    /// <summary>In units.</summary>
    [FromScene] private Vector2 _size = new(14.2857f, 10.7143f);
    /// <summary>Of a fingertip, in units. What it could cover whole needn't be hit exactly.</summary>
    [FromScene] private float _fingerRadius = 0.45f;
    /// <summary>Until a colour would have come from one corner to the other.</summary>
    [FromScene] private float _spreadSeconds = 1.4f;
    private QuarnColoring _coloring;
    private Texture _map;
    private readonly int[] _areaSizes = new int[256];
    private FillAmountPalette _palette;
    private Texture? _picture;

    /// <summary>An area has got its colour.</summary>
    public event Action? Colored;

    public bool IsFull => _palette.IsFull;

    /// <param name="saved">What Save has written. Who comes back to a finished picture begins anew.</param>
    public void Show(QuarnColoring coloring, Texture? saved)
    {
        _coloring = coloring;
        (var contour, _map) = coloring.CreateTextures();
        foreach (byte area in _map.Pixels)
            _areaSizes[area]++;
        _palette = new FillAmountPalette(coloring.Colors);
        if (saved != null && saved.Width == _map.Width && saved.Height == _map.Height)
            Restore(saved.Pixels);
        (_contour.Sprite, _areas.Sprite) = (Whole(contour), Whole(_map));
        _areas.Material = new Material("palette");
        _areas.Material.Set("_Palette", _palette.Texture);
    }

    public void Save(string name)
    {
        byte[] palette = _palette.Texture.Pixels.ToArray();
        // Files are made one after the other, so one picture is enough for all of them.
        SavedPainting.Write(name, () => _picture = QuarnColoring.CreateFullColorTexture(_map, palette, _picture), _contour.Sprite!.Texture);
    }

    public void OnPointerClick(Pointer pointer)
    {
        var finger = Camera.Main!.ToWorld(new Vector3(pointer.Position, 0)) with { Z = 0 };
        var place = Vector3.Transform(finger, Object.ToLocal);
        var share = new Vector2(place.X, place.Y) / _size + new Vector2(0.5f);
        int area = GetArea(share);
        _speaker.Play();
        if (area == 0 || _palette.IsShown(area))
            return;
        _palette.SetPosition(area, new Vector3(share, 0));
        _palette.Show(area);
        Tween.Float(() => 0, amount => _palette.SetPosition(area, new Vector3(share, amount)), 1, _spreadSeconds);
        (_sparks.Object.Position, _sparks.Colors) = (finger, [_coloring.Colors[area - 1]]);
        _sparks.Play();
        Colored?.Invoke();
    }

    /// <summary>Where there is most room around a finger in an area that is still white, counted from the picture's middle.</summary>
    public Vector3 FindHidden()
    {
        const int Step = 8;
        int width = _map.Width / Step, largest = 0;
        var middle = Vector2.Zero;
        var pixels = _map.Pixels;
        // The sides of the largest squares that end here and in the row below, in steps, and hold one area only.
        int[] squares = new int[width], below = new int[width];
        for (int y = 1; y < _map.Height / Step; y++)
        {
            (squares, below) = (below, squares);
            for (int x = 1; x < width; x++)
            {
                int at = y * Step * _map.Width + x * Step;
                byte area = pixels[at];
                bool isOne = area == pixels[at - Step] && area == pixels[at - Step * _map.Width] && area == pixels[at - Step * _map.Width - Step];
                squares[x] = isOne ? 1 + Math.Min(below[x - 1], Math.Min(below[x], squares[x - 1])) : 0;
                if (squares[x] > largest && area > 0 && !_palette.IsShown(area))
                    (largest, middle) = (squares[x], new Vector2(x, y) - new Vector2(squares[x] / 2f));
            }
        }
        return new Vector3((middle * Step / new Vector2(_map.Width, _map.Height) - new Vector2(0.5f)) * _size, 0);
    }

    /// <summary>A small white area under the fingertip, or what lies right under its middle.</summary>
    /// <param name="place">From 0 to 1 across the picture.</param>
    /// <returns>0 on ink and outside.</returns>
    private int GetArea(Vector2 place)
    {
        int middleX = (int)MathF.Floor(place.X * _map.Width), middleY = (int)MathF.Floor(place.Y * _map.Height);
        float radius = _fingerRadius / _size.X * _map.Width, fingertip = MathF.PI * radius * radius, nearest = radius * radius;
        int reach = (int)radius, found = At(middleX, middleY);
        for (int y = -reach; y <= reach; y++)
        {
            for (int x = -reach; x <= reach; x++)
            {
                int area = At(middleX + x, middleY + y), distance = x * x + y * y;
                if (distance < nearest && area > 0 && _areaSizes[area] < fingertip && !_palette.IsShown(area))
                    (found, nearest) = (area, distance);
            }
        }
        return found;

        int At(int x, int y) => x >= 0 && x < _map.Width && y >= 0 && y < _map.Height ? _map.Pixels[y * _map.Width + x] : 0;
    }

    private void Restore(ReadOnlySpan<byte> saved)
    {
        var areas = _map.Pixels;
        for (int i = 0; i < areas.Length; i++)
            if (areas[i] > 0 && saved[i * 4 + 3] == 255 && !_palette.IsShown(areas[i]))
            {
                _palette.Show(areas[i]);
                _palette.SetPosition(areas[i], Vector3.UnitZ);
            }
        if (_palette.IsFull)
            _palette.Clear();
    }

    private Sprite Whole(Texture texture) => new(texture, new Rect(0, 0, texture.Width, texture.Height), new Vector2(0.5f), texture.Width / _size.X);
}
