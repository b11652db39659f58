using MetaGame;
using Quarn.Core.Asyncs;

namespace GamesStartScene.Reward;

/// <summary>Shows what was in a gift.</summary>
public interface IRewardItemsDialog
{
    RewardType RewardType { get; }

    Promise Load(IRewardRuntime rewardRuntime);

    /// <summary>Until the child goes on.</summary>
    Promise Show();
}
