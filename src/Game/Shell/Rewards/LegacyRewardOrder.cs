using Zuraverov.Config;
using Zuraverov.Config.UserObjects;

namespace MetaGame;

/// <summary>What games bring into the doll house.</summary>
public sealed class LegacyRewardOrder(ZuraVerovRewardOrder legacyRewardOrder, ZuraVerovItemsUserObject zuraVerovItemsUserObject) : RewardTypeOrder
{
    public override RewardType RewardType => RewardType.Legacy;

    public override int RewardsCount() => legacyRewardOrder.rewardOrder.Length;

    public override int RewardsOwned() => legacyRewardOrder.OwnedCount(zuraVerovItemsUserObject);

    public override bool HasRewards() => legacyRewardOrder.HasRewards(zuraVerovItemsUserObject);

    public override IRewardData? GetNextReward() =>
        legacyRewardOrder.GetReward(zuraVerovItemsUserObject) is { } reward ? new LegacyRewardData(reward) : null;

    public override int GetNewRewardCount() => zuraVerovItemsUserObject.GetUntakenRewardCount();
}
