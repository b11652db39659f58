using MetaGame;
using Quarn.Core;
using Quarn.Core.Asyncs;

namespace GamesStartScene.Reward;

/// <summary>The dialog for one kind of reward.</summary>
public abstract class RewardItemsDialog<TRewardRuntime> : RewardItemsDialog where TRewardRuntime : class, IRewardRuntime
{
    [FromScene] private BoolAnimator _visibleAnimator;

    protected TRewardRuntime? RewardRuntime { get; private set; }

    public override async Promise Load(IRewardRuntime rewardRuntime)
    {
        RewardRuntime = rewardRuntime as TRewardRuntime;
        await OnLoad();
    }

    public override async Promise Show()
    {
        _visibleAnimator.SetValue(true);
        await OnShow();
        _visibleAnimator.SetValue(false);
    }

    protected abstract Promise OnShow();

    protected abstract Promise OnLoad();
}
