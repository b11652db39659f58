using MetaGame;
using Quarn.Core.Asyncs;

namespace GamesStartScene.Reward;

public abstract class RewardItemsDialog : Component, IRewardItemsDialog
{
    [FromScene] private RewardType _rewardType;

    public virtual RewardType RewardType => _rewardType;

    public abstract Promise Load(IRewardRuntime rewardRuntime);

    public abstract Promise Show();
}
