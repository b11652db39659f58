/*
 * Sends a dragged body home after release. Init notes the home position and rotation, and OnFinish
 * lets the base end the drag before it takes the Move lock and queues the jump. The lock keeps the
 * body busy until the chain ends.
 */
using Utils.PointersEvents;
using Utils.Tweens;
using Velko.Asyncs;

namespace Utils.Motions.Core.DragDrop;

/// <summary>Jumps back to where it stood whenever it is let go.</summary>
public class MotionEntryDragDropReturn : MotionEntryDragDropBase
{
    private Vector3 _originPosition;
    private Quaternion _originRotation;

    /// <summary>From so far away it jumps at full height.</summary>
    [FromScene] public float jumpDistance = 0.5f;
    [FromScene] public float jumpHeight = 0.5f;
    [FromScene] public float returnDuration = 0.3f;
    [FromScene] public Ease easeCurve = Ease.Smooth;

    public override void Init()
    {
        // The base runs the components' Init, so home is where they leave the object.
        base.Init();
        (_originPosition, _originRotation) = (Object.Position, Object.Rotation);
    }

    /// <summary>
    /// Places may react while it is dragged, but can't take it on Finish or Cancel, as it is about
    /// to jump.
    /// </summary>
    protected override void OnProjection(ProjectionEventArgs args) => args.allowSnap = !args.IsLast;

    protected override void OnFinish(PointerEvent e)
    {
        base.OnFinish(e);
        locks.Add(DragEntryLocks.Move);
        // Return is passed as a method, so the height is worked out when the chain reaches it.
        // InvokeOnTerminate also removes the lock if the chain is broken off; otherwise isBusy
        // would stay true.
        Planner.Chain(Object).AddTween(Return).AddAction(locks.Remove, DragEntryLocks.Move, CommandAttributes.InvokeOnTerminate);
    }

    private Tween Return()
    {
        // Only the way along X counts: 0.25 with jumpDistance 0.5 gives half of jumpHeight, and
        // from 0.5 on it is the full height.
        float height = Math.Clamp(MathF.Abs(_originPosition.X - Object.Position.X) / jumpDistance, 0, 1) * jumpHeight;
        rigidbodyRotation = _originRotation;
        return new JumpTween(rigidbodyInstance, _originPosition, height).Do(returnDuration, easeCurve);
    }
}
