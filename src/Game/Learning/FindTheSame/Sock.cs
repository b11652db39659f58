namespace RodIroze.Games.FindTheSame;

/// <summary>What a sock looks like. Two with the same id are a pair.</summary>
public sealed class Sock
{
    [FromScene] private string _id = "";
    [FromScene] private Sprite _sprite;

    public string Id => _id;

    public Sprite Sprite => _sprite;
}
