using Zuraverov.Config.UserObjects;

namespace MetaGame;

public sealed class LegacyRewardRuntimeFactory(ZuraVerovItemsUserObject zuraVerovItemsUserObject, RewardUserSave rewardUserSave) : IRewardRuntimeFactory
{
    public RewardType RewardType => RewardType.Legacy;

    public IRewardRuntime? CreateRewardRuntime(IRewardData data) =>
        data is LegacyRewardData legacy ? new LegacyRewardRuntime(legacy, zuraVerovItemsUserObject, rewardUserSave) : null;
}
