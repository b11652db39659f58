namespace RodIroze.Games.Sequence;

/// <summary>What a sock of the task table looks like.</summary>
public sealed class SockTier
{
    [FromScene] private string _id = "";
    [FromScene] private Sprite _sprite;

    public string ID => _id;

    public Sprite Sprite => _sprite;
}
