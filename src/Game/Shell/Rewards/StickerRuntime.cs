namespace MetaGame;

public sealed class StickerRuntime(string id, RewardUserSave rewardUserSave, StickerUserSave stickerUserSave) : IRewardRuntime
{
    public string RewardId => id;

    public RewardType RewardType => RewardType.Sticker;

    public void Own() => rewardUserSave.OwnReward(id);

    public void Paste() => stickerUserSave.PasteSticker(id);
}
