namespace MetaGame;

/// <param name="stickerId">The book it belongs to.</param>
/// <param name="index">Its number there, from 1.</param>
public sealed class StickerRewardData(string stickerId, int index) : IRewardData
{
    public const string idFormat = "{0}_{1:00}";

    public RewardType Type => RewardType.Sticker;

    public string Id => string.Format(idFormat, stickerId, index);
}
