using Zuraverov.Config.UserObjects;

namespace MetaGame;

public sealed class LegacyRewardRuntime(LegacyRewardData rewardData, ZuraVerovItemsUserObject zuraVerovItemsUserObject, RewardUserSave rewardUserSave)
    : IRewardRuntime
{
    public string RewardId => rewardData.Id;

    public RewardType RewardType => RewardType.Legacy;

    public LegacyRewardData RewardData => rewardData;

    public void Own()
    {
        zuraVerovItemsUserObject.model.rewardStep = rewardUserSave.RewardIndex + 1;
        zuraVerovItemsUserObject.Own(rewardData.ZuraVerovReward);
        zuraVerovItemsUserObject.ReceiveOwned();
        rewardUserSave.IncrementRewardIndex();
    }
}
