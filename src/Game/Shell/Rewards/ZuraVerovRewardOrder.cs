using Zuraverov.Config.UserObjects;

namespace Zuraverov.Config;

/// <summary>The sequence in which games hand out things for the doll house.</summary>
public class ZuraVerovRewardOrder : Asset
{
    [FromScene] public bool random;
    [FromScene] public ZuraVerovReward[] rewardOrder = [];

    public static bool IsRewardOwned(ZuraVerovReward reward, ZuraVerovItemsUserObject userObject) =>
        reward.Items.All(item => userObject.model.Owned(item.AssetName));

    /// <summary>Numbers all groups in the order in which they can be won.</summary>
    public static void OrderRewardGroups(IEnumerable<ZuraVerovRewardOrder> orders, Dictionary<ZuraVerovRewardGroup, int> result)
    {
        result.Clear();
        foreach (var group in orders.SelectMany(order => order.rewardOrder).SelectMany(reward => reward.groups))
            result.TryAdd(group, result.Count);
    }

    /// <summary>The next reward that is not wholly won yet, or none.</summary>
    public ZuraVerovReward? GetReward(ZuraVerovItemsUserObject userObject)
    {
        var left = Array.FindAll(rewardOrder, reward => !IsRewardOwned(reward, userObject));
        return left.Length == 0 ? null : left[random ? Dice.Int(0, left.Length) : 0];
    }

    public bool HasRewards(ZuraVerovItemsUserObject userObject) => OwnedCount(userObject) < rewardOrder.Length;

    public int OwnedCount(ZuraVerovItemsUserObject userObject) => rewardOrder.Count(reward => IsRewardOwned(reward, userObject));
}
