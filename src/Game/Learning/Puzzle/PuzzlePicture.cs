using System.Globalization;

namespace RodIroze.Games.Puzzle;

/// <summary>A small scene to puzzle. Pieces are cut from all that stands in it; when it is whole, it comes alive.</summary>
public sealed class PuzzlePicture : Component
{
    [FromScene] private Picture _land;
    /// <summary>Of its drawing, in pixels.</summary>
    [FromScene] private Vector2 _size = new(1500, 1300);
    private List<Sprite> _sprites;

    public Vector2 Size => _size;

    /// <summary>All that it shows.</summary>
    public IReadOnlyList<Sprite> Sprites => _sprites;

    public void Init()
    {
        // What the land has beyond its edges stays outside the frame.
        _land.Sprite = Sprite.Cut([_land.Sprite!], string.Create(CultureInfo.InvariantCulture, $"M0 0H{_size.X}V{_size.Y}H0Z"), _size / 2);
        _sprites = [.. Object.FindAll<Picture>(inactive: true).Select(part => part.Sprite!)];
    }

    /// <param name="outline">A path in the pixels of the drawing.</param>
    public Sprite Cut(string outline, Vector2 pivot) => Sprite.Cut(_sprites, outline, pivot);
}
