namespace MetaGame;

public sealed class StickerRuntimeFactory(RewardUserSave rewardUserSave, StickerUserSave stickerUserSave) : IRewardRuntimeFactory
{
    public RewardType RewardType => RewardType.Sticker;

    public IRewardRuntime CreateRewardRuntime(IRewardData data) => CreateStickerRuntime(data.Id);

    public StickerRuntime CreateStickerRuntime(string id) => new(id, rewardUserSave, stickerUserSave);
}
