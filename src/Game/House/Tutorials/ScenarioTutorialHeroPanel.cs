using Quarn.Controls.Layout;
using Quarn.Core.Asyncs;
using Utils.Motions.Core.DragDrop;
using Zuraverov.Common.Characters;
using Zuraverov.Config.UserObjects;
using Zuraverov.Tutorials.Finger.States;

namespace Zuraverov.Tutorials.Scenarios;

/// <summary>Friends can be called from everywhere, and dragged out of their panel.</summary>
public sealed class ScenarioTutorialHeroPanel : TutorialScenarioCondition
{
    [FromScene] private LayoutRectPointerEvents _heroButton;
    [FromScene] private HeroPanelStates _heroPanelStates;

    /// <summary>Where the hand drags them.</summary>
    [FromScene] private SceneObject _grubbitTarget;

    /// <summary>It stands in the house.</summary>
    [FromScene] private string _heroPanelItem = "";
    [FromScene] private int _dragCount = 3;
    [FromScene] private float _dragTimeout = 0.5f;
    [Inject] private ZuraVerovItemsUserObject _userObject;

    public override bool Condition() => _userObject.Rewarded(_heroPanelItem);

    public override async Promise DoExecute()
    {
        if (!await WaitTapAsync(_heroButton))
            return;
        while (!_heroPanelStates.isOpen)
            await Timeline.SkipFrame();
        for (int i = 0; i < _dragCount && _heroPanelStates.isOpen && FindFriend() is { } friend; i++)
        {
            var args = new WaitDragArgs(friend.Object, _grubbitTarget, friend, WaitDragMode.LeaveSnapping);
            await _virtualFinger.WaitDrag(args);
            if (args.outResult)
                return;
            await Timeline.Delay(_dragTimeout);
        }
    }

    protected override void OnCreated() => _heroButton.Click += _ => Finish();

    private MotionEntryDragDropBase? FindFriend() => _heroPanelStates.panelGrid.snappingList is [var first, ..] ? first.entry : null;
}
