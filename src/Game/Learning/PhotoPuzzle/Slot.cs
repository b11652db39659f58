namespace RodIroze.Games.PhotoPuzzle;

/// <summary>A picture cut into strips, from top to bottom.</summary>
public sealed class Slot
{
    [FromScene] private PhotoType _type;
    [FromScene] private List<Sprite> _sprites;

    public PhotoType Type => _type;

    public IReadOnlyList<Sprite> Sprites => _sprites;
}
