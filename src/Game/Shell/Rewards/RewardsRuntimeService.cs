namespace MetaGame;

/// <summary>Says what the child wins next, and how much of what it has won waits to be used.</summary>
public sealed class RewardsRuntimeService(RewardOrder rewardOrder, RewardUserSave rewardUserSave, params IRewardRuntimeFactory[] factories)
{
    /// <summary>Rewards since the count last began anew.</summary>
    public int OwnedCount => rewardUserSave.OwnedCount;

    /// <summary>None when everything is won.</summary>
    public IRewardRuntime? GetNextReward() => CreateRewardRuntime(rewardOrder.GetReward(rewardUserSave.RewardIndex));

    public IRewardRuntime? CreateRewardRuntime(IRewardData? data) =>
        data == null ? null : factories.FirstOrDefault(factory => factory.RewardType == data.Type)?.CreateRewardRuntime(data);

    public bool HasRewards() => rewardOrder.HasRewards();

    public int GetNewRewardCount() => rewardOrder.GetNewRewardCount();

    public void RefreshOwnedCount() => rewardUserSave.RefreshOwnedCount();

    public void SetOwnAllExceptOne()
    {
        while (rewardOrder.RewardsCount() - rewardOrder.RewardsOwned() >= 2 && GetNextReward() is { } reward)
            reward.Own();
    }

    public void SetOwnAll()
    {
        while (GetNextReward() is { } reward)
            reward.Own();
    }
}
