namespace MetaGame;

/// <summary>Something that can be won.</summary>
public interface IRewardData
{
    RewardType Type { get; }

    string Id { get; }
}
