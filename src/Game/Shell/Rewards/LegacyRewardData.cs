using Zuraverov.Config;

namespace MetaGame;

/// <summary>Something for the doll house.</summary>
public sealed class LegacyRewardData(ZuraVerovReward zuraVerovReward) : IRewardData
{
    public RewardType Type => RewardType.Legacy;

    public string Id => zuraVerovReward.AssetName;

    public ZuraVerovReward ZuraVerovReward => zuraVerovReward;
}
