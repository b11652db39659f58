namespace RodIroze.Games.LogicalSquare;

/// <summary>A figure as it lies in the square, and as a sticker to drag there.</summary>
public sealed class Combination
{
    [FromScene] private string _id = "";
    [FromScene] private Sprite _sprite;
    [FromScene] private Sprite _sticker;

    public string ID => _id;

    public Sprite Sprite => _sprite;

    public Sprite Sticker => _sticker;
}
