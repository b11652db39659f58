namespace MetaGame;

/// <summary>What a kind of reward is called in the tables.</summary>
public readonly record struct RewardsTypePair(string Name, RewardType Type)
{
    public bool Check(string? name) => string.Equals(Name, name, StringComparison.InvariantCultureIgnoreCase);
}
