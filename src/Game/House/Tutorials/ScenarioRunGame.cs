using Quarn.Core.Asyncs;
using Utils.Motions.Core.PointClick;
using Utils.PointersEvents;
using Zuraverov.Tutorials.Finger;

namespace Zuraverov.Tutorials.Scenarios;

/// <summary>The hand taps on a thing, which answers as if the child had.</summary>
public sealed class ScenarioRunGame : TutorialScenarioBase
{
    [FromScene] private VirtualFinger _finger;
    [FromScene] private MotionEntryPointClick _gameButton;
    [FromScene] private float _startTimeout = 0.5f;
    [FromScene] private float _finishTimeout = 1.5f;

    public override async Promise DoExecute()
    {
        await Timeline.Delay(_startTimeout);
        // Only this tap: those of later hints must not start it again.
        _finger.onTap += Click;
        await _finger.Tap(_gameButton.Object);
        await Timeline.Delay(_finishTimeout);
        _finger.onTap -= Click;
    }

    protected override void OnDestroyed() => _finger.onTap -= Click;

    private void Click(VirtualFinger sender, VirtualFingerEventArgs args)
    {
        _finger.onTap -= Click;
        _gameButton.InvokeClick(PointerEvent.EmulateWorld(Camera.Main!, PointerEventType.Finish, _gameButton.Object.Position));
    }
}
