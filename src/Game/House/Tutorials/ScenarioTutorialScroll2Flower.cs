using Quarn.Core.Asyncs;
using Zuraverov.Bathroom;
using Zuraverov.Config.UserObjects;
using Zuraverov.Tutorials.Finger.States;

namespace Zuraverov.Tutorials.Scenarios;

/// <summary>A flower wants to be cared for, and the way to it is a swipe.</summary>
public sealed class ScenarioTutorialScroll2Flower : TutorialScenarioCondition
{
    [FromScene] private Flower _flower;
    [FromScene] private int _flowerTapsCount = 3;
    [FromScene] private float _flowerTapTimeout = 0.5f;
    [Inject] private ZuraVerovItemsUserObject _userObject;

    // From the room beside it.
    public override bool Condition()
    {
        var view = Camera.Main!.ToView(_flower.Object.Position);
        return _userObject.Rewarded(_flower.Object.Name) && view is { X: > 1 and < 2.5f, Y: > 0 and < 1 };
    }

    public override async Promise DoExecute()
    {
        await Object.PromiseAny(ShowAsync, TouchedAsync);
        _virtualFinger.Terminate();
    }

    private async Promise ShowAsync()
    {
        await _virtualFinger.MoveCamera(_flower.Object, VisibleZone.Center);
        _flower.SetFlowerAlive(false);
        await Timeline.Delay(_flowerTapTimeout);
        await _virtualFinger.WaitTap(_flower.Object, _flower.motionEntry, _flowerTapsCount);
    }
}
