namespace Quarn.Fx.Sprites.Coloring;

/// <summary>A picture that gets its colours by taps, area by area.</summary>
public sealed class QuarnColoringSprite : Component, IClickable
{
    [FromScene] private QuarnColoring _coloring;
    [FromScene] private Picture _areas;
    [FromScene] private Picture _contour;
    [FromScene] private Speaker _speaker;
    /// <summary>In units.</summary>
    [FromScene] private Vector2 _size = new(14.2857f, 10.7143f);
    private Palette _palette;

    public event Action? Completed;

    public bool IsFull => _palette.IsFull;

    public void OnPointerClick(Pointer pointer)
    {
        var place = Vector3.Transform(Camera.Main!.ToWorld(new Vector3(pointer.Position, 0)), Object.ToLocal);
        int area = _coloring.GetArea(new Vector2(place.X, place.Y) / _size + new Vector2(0.5f));
        _speaker.Play();
        if (area > 0 && _palette.Show(area) && _palette.IsFull)
            Completed?.Invoke();
    }

    protected override void OnCreated()
    {
        var (contour, areas) = _coloring.CreateTextures();
        _palette = new Palette(_coloring.Colors);
        (_contour.Sprite, _areas.Sprite) = (Whole(contour), Whole(areas));
        _areas.Material = new Material("palette");
        _areas.Material.Set("_Palette", _palette.Texture);
    }

    private Sprite Whole(Texture texture) => new(texture, new Rect(0, 0, texture.Width, texture.Height), new Vector2(0.5f), texture.Width / _size.X);
}
