using Zuraverov.Config;
using Zuraverov.Config.UserObjects;

namespace Configs;

/// <summary>One mini game: its id, its scenes and what it adds to the doll house.</summary>
public sealed class MiniGameConfig : Asset
{
    [FromScene] public string gameId = "";
    [FromScene] public string scene = "";
    [FromScene] public string scenePraise = "";

    /// <summary>Tried in this order.</summary>
    [FromScene] public ZuraVerovRewardOrder[] rewards = [];

    public ZuraVerovReward? GetReward(ZuraVerovItemsUserObject userObject) =>
        rewards.Select(order => order.GetReward(userObject)).FirstOrDefault(reward => reward != null);
}
