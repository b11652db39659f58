using CreativeGames.Games.Coloring;

namespace Quarn.Fx.Sprites.Coloring;

/// <summary>A picture that gets its colours by taps, area by area.</summary>
public sealed class QuarnColoringSprite : Component, IClickable
{
    [FromScene] private Picture _areas;
    [FromScene] private Picture _contour;
    [FromScene] private Speaker _speaker;
    /// <summary>In units.</summary>
    [FromScene] private Vector2 _size = new(14.2857f, 10.7143f);
    private Texture _map;
    private Palette _palette;

    /// <summary>An area has got its colour.</summary>
    public event Action? Colored;

    public bool IsFull => _palette.IsFull;

    /// <param name="saved">What Save has written. Who comes back to a finished picture begins anew.</param>
    public void Show(QuarnColoring coloring, Texture? saved)
    {
        (var contour, _map) = coloring.CreateTextures();
        _palette = new Palette(coloring.Colors);
        if (saved != null && saved.Width == _map.Width && saved.Height == _map.Height)
            Restore(saved.Pixels);
        (_contour.Sprite, _areas.Sprite) = (Whole(contour), Whole(_map));
        _areas.Material = new Material("palette");
        _areas.Material.Set("_Palette", _palette.Texture);
    }

    public void Save(string name)
    {
        byte[] palette = _palette.Texture.Pixels.ToArray();
        SavedPainting.Write(name, () => QuarnColoring.CreateFullColorTexture(_map, palette));
    }

    public void OnPointerClick(Pointer pointer)
    {
        var place = Vector3.Transform(Camera.Main!.ToWorld(new Vector3(pointer.Position, 0)), Object.ToLocal);
        int area = GetArea(new Vector2(place.X, place.Y) / _size + new Vector2(0.5f));
        _speaker.Play();
        if (area == 0 || _palette.IsShown(area))
            return;
        _palette.Show(area);
        Colored?.Invoke();
    }

    /// <summary>A place, counted from the picture's middle, in the widest part of an area that is still white.</summary>
    public Vector3 FindHidden()
    {
        var pixels = _map.Pixels;
        int widest = 0, middle = 0;
        for (int first = 0, end; first < pixels.Length; first = end)
        {
            int row = first / _map.Width;
            for (end = first + 1; end / _map.Width == row && end < pixels.Length && pixels[end] == pixels[first];)
                end++;
            if (end - first > widest && pixels[first] > 0 && !_palette.IsShown(pixels[first]))
                (widest, middle) = (end - first, (first + end) / 2);
        }
        return new Vector3((middle % _map.Width + 0.5f) / _map.Width - 0.5f, (middle / _map.Width + 0.5f) / _map.Height - 0.5f, 0) * new Vector3(_size, 0);
    }

    /// <param name="place">From 0 to 1 across the picture.</param>
    /// <returns>0 on ink and outside.</returns>
    private int GetArea(Vector2 place) => place.X is < 0 or >= 1 || place.Y is < 0 or >= 1
        ? 0
        : _map.Pixels[(int)(place.Y * _map.Height) * _map.Width + (int)(place.X * _map.Width)];

    private void Restore(ReadOnlySpan<byte> saved)
    {
        var areas = _map.Pixels;
        for (int i = 0; i < areas.Length; i++)
            if (areas[i] > 0 && saved[i * 4 + 3] == 255 && !_palette.IsShown(areas[i]))
                _palette.Show(areas[i]);
        if (_palette.IsFull)
            _palette.Clear();
    }

    private Sprite Whole(Texture texture) => new(texture, new Rect(0, 0, texture.Width, texture.Height), new Vector2(0.5f), texture.Width / _size.X);
}
