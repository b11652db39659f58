namespace MetaGame;

/// <summary>Which kind of reward comes when: the tables name a sequence, which repeats.</summary>
public sealed class RewardOrder(RewardsOrderData[] rewardsOrder, params RewardTypeOrder[] rewardOrders)
{
    private readonly RewardType[] _rewardsTypeOrder = [.. rewardsOrder.Select(RewardsOrderData.Parse)];
    private readonly Dictionary<RewardType, RewardTypeOrder> _rewardOrders = rewardOrders.ToDictionary(order => order.RewardType);

    /// <summary>False when the tables, whatever was won, never lead to a reward.</summary>
    public bool HasAny => _rewardsTypeOrder.Any(type => _rewardOrders.TryGetValue(type, out var order) && order.RewardsCount() > 0);

    public RewardType GetRewardType(int index) => _rewardsTypeOrder[index % _rewardsTypeOrder.Length];

    /// <summary>
    /// The reward at a place of the sequence. Kinds of which all is won are passed over; when one round through the sequence
    /// finds nothing, there is none.
    /// </summary>
    public IRewardData? GetReward(int index)
    {
        for (int i = 0; i < _rewardsTypeOrder.Length; i++)
            if (_rewardOrders.TryGetValue(GetRewardType(index + i), out var order) && order.HasRewards())
                return order.GetNextReward();
        return null;
    }

    public bool HasRewards() => _rewardOrders.Values.Any(order => order.HasRewards());

    public int RewardsCount() => _rewardOrders.Values.Sum(order => order.RewardsCount());

    public int RewardsOwned() => _rewardOrders.Values.Sum(order => order.RewardsOwned());

    public int GetNewRewardCount() => _rewardOrders.Values.Sum(order => order.GetNewRewardCount());
}
