namespace MetaGame;

public enum RewardType
{
    None = 0,
    Sticker = 1,

    /// <summary>Something for the doll house.</summary>
    Legacy = 2,
}
