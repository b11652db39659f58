using Quarn.Controls.Layout;
using Quarn.Core.Asyncs;
using Zuraverov.Config;
using Zuraverov.Config.UserObjects;
using Zuraverov.Rewards;

namespace Zuraverov.Common;

/// <summary>Shows how gifts come into the house.</summary>
[OwnScenesOnly]
public sealed class RewardButton : Component
{
    [FromScene] public LayoutRectPointerEvents button;
    [FromScene] public RewardsController rewardsController;

    /// <summary>Things of the house; each brings all of its gift.</summary>
    [FromScene] public string[] rewardItems = [];
    [Inject] private ZuraVerovItemsUserObject _itemsUserObject;

    protected override void OnCreated() => button.Click += _ =>
    {
        var gifts = new List<ZuraVerovRewardGroup>();
        _itemsUserObject.TransformItemsToGroups(rewardItems, gifts);
        rewardsController.Reward(gifts).Forget();
    };
}
