using Utils.Motions.Core;
using Utils.Motions.Core.DragDrop;
using Velko.Asyncs;
using Zuraverov.Tutorials.Finger;
using Zuraverov.Tutorials.Finger.States;

namespace Zuraverov.Tutorials.Context;

public sealed class ContextTutorialDragDrop : ContextTutorial
{
    [FromScene] private MotionEntryDragDropBase _motionEntry;
    [FromScene] private SceneObject _finish;

    public override MotionEntry Entry => _motionEntry;

    protected override SceneObject[] Points => [_motionEntry.Object, _finish];

    public override AsyncState Execute(VirtualFinger finger) =>
        finger.WaitDrag(new WaitDragArgs(_motionEntry.Object, _finish, _motionEntry, WaitDragMode.DragStart));

    protected override void OnStarted() => _motionEntry.onStart += (_, _) => tutorialState.counter++;
}
