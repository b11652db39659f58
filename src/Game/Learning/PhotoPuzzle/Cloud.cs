namespace RodIroze.Games.PhotoPuzzle;

/// <summary>A whole picture, as the ladybird thinks of it.</summary>
public sealed class Cloud
{
    [FromScene] private PhotoType _type;
    [FromScene] private Sprite _sprite;

    public PhotoType Type => _type;

    public Sprite Sprite => _sprite;
}
