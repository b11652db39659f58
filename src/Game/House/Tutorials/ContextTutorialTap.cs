using Utils.Motions.Core;
using Utils.Motions.Core.PointClick;
using Velko.Asyncs;
using Zuraverov.Tutorials.Finger;

namespace Zuraverov.Tutorials.Context;

public sealed class ContextTutorialTap : ContextTutorial
{
    [FromScene] private MotionEntryPointClick _motionEntry;
    [FromScene] private int _virtualTapsCount = 3;

    public override MotionEntry Entry => _motionEntry;

    protected override SceneObject[] Points => [_motionEntry.Object];

    public override AsyncState Execute(VirtualFinger finger) => finger.WaitTap(_motionEntry.Object, _motionEntry, _virtualTapsCount);

    protected override void OnStarted() => _motionEntry.onClick += (_, _) => tutorialState.counter++;
}
