using Quarn.Controls.Layout;
using Quarn.Core;
using Quarn.Core.Asyncs;
using Zuraverov.Config.UserObjects;
using Zuraverov.UI.HomeMap;

namespace Zuraverov.Tutorials.Scenarios;

/// <summary>Things stand in several rooms now: how one gets there.</summary>
public sealed class ScenarioTutorialHomeMap : TutorialScenarioCondition
{
    [FromScene] private LayoutRectPointerEvents _enterTargetButton;
    [FromScene] private LayoutRectPointerEvents _targetButton;
    [FromScene] private HomeMapController _homeMapController;

    /// <summary>It stands in the house.</summary>
    [FromScene] private string _tutorialStartAfterItem = "";
    [FromScene] private float _tutorialDelay = 0.5f;
    [Inject] private ZuraVerovItemsUserObject _userObject;

    public override bool Condition() => _userObject.Rewarded(_tutorialStartAfterItem);

    public override async Promise DoExecute()
    {
        var point = _targetButton.Object.Get<HomeMapPointController>()!;
        _homeMapController.PrepareForTutorial(point);
        using var prepared = await new DisposableCallback(_homeMapController.ResetAfterTutorial).HeldBy(this);
        if (!await WaitTapAsync(_enterTargetButton))
            return;
        // The game's time stands still behind the plan.
        await Timeline.Delay(_tutorialDelay, unscaled: true);
        await WaitTapAsync(_targetButton, point.middle);
    }

    protected override void OnCreated() => _enterTargetButton.Click += _ => Finish();
}
