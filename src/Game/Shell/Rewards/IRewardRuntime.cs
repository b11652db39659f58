namespace MetaGame;

/// <summary>A reward on its way to the child.</summary>
public interface IRewardRuntime
{
    string RewardId { get; }

    RewardType RewardType { get; }

    /// <summary>The child's for good: it is saved when this returns.</summary>
    void Own();
}
