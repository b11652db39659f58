namespace MetaGame;

/// <summary>The rewards of one kind, in the order in which they are won.</summary>
public abstract class RewardTypeOrder
{
    public abstract RewardType RewardType { get; }

    public abstract int RewardsCount();

    public abstract int RewardsOwned();

    public abstract bool HasRewards();

    public abstract IRewardData? GetNextReward();

    /// <summary>How many are won and not used yet.</summary>
    public abstract int GetNewRewardCount();
}
