using Quarn.Controls.Layout;
using Quarn.Core;
using Quarn.Core.Asyncs;
using Zuraverov.Config.UserObjects;
using Zuraverov.UI.RewardMap;

namespace Zuraverov.Tutorials.Scenarios;

/// <summary>The first gift waits: where, and how it comes into the house.</summary>
public sealed class ScenarioTutorialRewardMap : TutorialScenarioCondition
{
    [FromScene] private LayoutRectPointerEvents _enterTargetButton;
    [FromScene] private RewardMapController _rewardMapController;
    [FromScene] private float _tutorialDelay = 0.5f;
    [Inject] private ZuraVerovItemsUserObject _userObject;

    public override bool Condition() => _userObject.GetUntakenRewardCount() > 0;

    public override async Promise DoExecute()
    {
        _rewardMapController.PrepareForTutorial();
        using var prepared = await new DisposableCallback(_rewardMapController.ResetAfterTutorial).HeldBy(this);
        if (!await WaitTapAsync(_enterTargetButton))
            return;
        await Timeline.Delay(_tutorialDelay, unscaled: true);
        if (_rewardMapController.FindUntaken() is { } item)
            await WaitTapAsync(item.pointerEvents, item.buttonRoot);
    }

    protected override void OnCreated() => _enterTargetButton.Click += _ => Finish();
}
