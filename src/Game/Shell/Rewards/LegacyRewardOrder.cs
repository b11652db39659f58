using Zuraverov.Config;
using Zuraverov.Config.UserObjects;

namespace MetaGame;

/// <summary>What games bring into the doll house.</summary>
public sealed class LegacyRewardOrder(
    ZuraVerovRewardOrder legacyRewardOrder, ZuraVerovItemsUserObject zuraVerovItemsUserObject, RewardUserSave rewardUserSave) : RewardTypeOrder
{
    public override RewardType RewardType => RewardType.Legacy;

    /// <summary>The house has it already, but the program died before the sequence of rewards could go on: it isn't followed by a second one.</summary>
    private ZuraVerovReward? Interrupted => zuraVerovItemsUserObject.model.rewardStep == rewardUserSave.RewardIndex + 1
        ? Array.FindLast(legacyRewardOrder.rewardOrder, reward => ZuraVerovRewardOrder.IsRewardOwned(reward, zuraVerovItemsUserObject))
        : null;

    public override int RewardsCount() => legacyRewardOrder.rewardOrder.Length;

    public override int RewardsOwned() => legacyRewardOrder.OwnedCount(zuraVerovItemsUserObject);

    public override bool HasRewards() => Interrupted != null || legacyRewardOrder.HasRewards(zuraVerovItemsUserObject);

    public override IRewardData? GetNextReward() =>
        (Interrupted ?? legacyRewardOrder.GetReward(zuraVerovItemsUserObject)) is { } reward ? new LegacyRewardData(reward) : null;

    public override int GetNewRewardCount() => zuraVerovItemsUserObject.GetUntakenRewardCount();
}
