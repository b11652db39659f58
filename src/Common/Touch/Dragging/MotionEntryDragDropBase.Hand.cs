/*
 * Moves a body with the pointer and lets it fly on when released. OnMotion feeds the projection,
 * and the other pointer handlers end in ApplyPosition, which reads the projection's result, so
 * OnMotion has to run first for the same event. ApplyPosition offers the target to listeners and
 * then drives joints, body and scale with what they leave in it. While the drag joint is active,
 * Follow also measures the speed of the hand, which Throw uses at the end. Changes of the locks
 * come back through OnLockChanged.
 */
using Utils.Movers.Core.LerpMove;
using Utils.PointersEvents;

namespace Utils.Motions.Core.DragDrop;

// How it follows the hand, and flies on.
public partial class MotionEntryDragDropBase
{
    private const float FarOutside = 0.5f;

    /// <summary>
    /// One instance serves all events and is refilled in ApplyPosition, so a listener that needs
    /// the values later has to copy them.
    /// </summary>
    private readonly ProjectionEventArgs _projectionEventArgs = new();
    /// <summary>
    /// Taken from the targets passed to Follow, not from the body, which lags behind them.
    /// </summary>
    private Vector3 _handPosition, _handVelocity;
    /// <summary>
    /// Steps left in which the body is pulled by force; below 1 the pull is off.
    /// </summary>
    private int _brutalApplyDragJoint;

    /// <summary>In each step: frees it from a place that is gone, and puts it back if it is far outside its limits.</summary>
    public void Tend()
    {
        // The pattern tests the bare reference, while == uses the type's own operator, so this is
        // true only for a place that is still referenced but already counts as null.
        if (snapping is { } place && place == null)
        {
            // Such a place can't be relied on to report its own removal, so its lock on the motion
            // and the SnappingApply lock are released here. No onSnappingRemove is raised.
            snapping = null;
            motionLocks.Remove(place!);
            locks.Remove(DragEntryLocks.SnappingApply);
        }
        if (isDrag || rigidbodyInstance.Kinematic)
            return;
        // With size zero only the object's own point is tested, so a body that merely sticks out
        // is left alone. Both sides are squared to spare the root: with 0.5 the bound is 0.25.
        if (WayInside(Object.Position, Vector3.Zero).LengthSquared() <= FarOutside * FarOutside)
            return;
        // All of it, or the ceiling would push it out again.
        var box = _colliders.GetBounds();
        _rigidbodyModifier.position += WayInside(box.Center, box.Size);
    }

    /// <summary>The view slides: from now on it must not stay behind the finger.</summary>
    public void QueryBrutalApplyDragJoint()
    {
        // A held body is not pulled. Otherwise the count is refilled only when it is at the
        // minimum or below: with 2 and 10, a call at 5 changes nothing and a call at 2 starts
        // again from 10, so calls in each frame don't keep the pull at its weak beginning.
        if (snapping != null)
            _brutalApplyDragJoint = 0;
        else if (_brutalApplyDragJoint <= _brutalApplyDragJointMin)
            _brutalApplyDragJoint = _brutalApplyDragJointMax;
    }

    public void CancelBrutalApplyDragJoint() => _brutalApplyDragJoint = 0;

    protected virtual void OnProjection(ProjectionEventArgs args) { }

    /// <summary>
    /// The lift is subtracted, or it would become part of the grip. The share is the present height
    /// against the original one: half size gives 0.5, and 1.2 is cut to 1. The floor of 0.01
    /// matters because the projection divides by the share stored at the start.
    /// </summary>
    protected override void OnMotion(PointerEvent e) => projection.ListenPointerEvent(new MotionProjectionEventArgs(
        Object.Position - _visualOffset.clientPosition, Math.Clamp(Object.LocalScale.Y / originScale.Y, 0.01f, 1), Has(DragDropAttributes.SnapToFloor), Has(DragDropAttributes.SnapToCursor), e));

    protected override void OnStart(PointerEvent e)
    {
        // The lock comes first so that OnLockChanged can release the body before it is moved. The
        // joints must be active before ApplyPosition, which chooses between following and pushing
        // back by dragJoint.isActive.
        locks.Add(DragEntryLocks.Drag);
        dragJoint.Activate();
        if (Has(DragDropAttributes.RotationJoint))
            dragRotationJoint.Activate();
        if (Has(DragDropAttributes.ScaleJoint))
            _scaleJoint.enabled = true;
        // Contacts with the colliders of the limits are off during the drag, as the projection
        // already keeps the target inside; OnFinish turns them on again.
        _colliders.SetCollisionsEnabled(_limits.value.colliders, false);
        _visualOffset.SetTarget(Vector3.UnitY * moveOffset);
        _visualOffset.Activate();
        (_handPosition, _handVelocity) = (Object.Position, Vector3.Zero);
        ApplyPosition(e);
        DebugMessage("start");
        MotionReports.ReportMotion(Object.Name, e.type.ToString());
    }

    protected override void OnHandle(PointerEvent e) => Follow(e, "handle");

    protected override void OnMove(PointerEvent e) => Follow(e, "move");

    protected override void OnIdle(PointerEvent e) => Follow(e, "idle");

    protected override void OnFinish(PointerEvent e)
    {
        // Read before the next two lines, which can change both halves of the test: over a place,
        // removing Drag makes OnLockChanged treat the body as locked, and Terminate ends the
        // joint.
        bool isInHand = IsInHand;
        locks.Remove(DragEntryLocks.Drag);
        dragJoint.Terminate(TerminateFlags.None);
        if (isInHand)
            Throw();
        dragRotationJoint.Terminate(TerminateFlags.None);
        _colliders.SetCollisionsEnabled(_limits.value.colliders, true);
        _visualOffset.SetTarget(Vector3.Zero);
        // With the drag joint ended, this no longer follows the hand but moves a free body back
        // inside its limits. Listeners still get the event, with IsLast true for Finish and
        // Cancel.
        ApplyPosition(e);
        DebugMessage("finish");
        MotionReports.ReportMotion(Object.Name, e.type.ToString());
    }

    // What it does decides whether it collides, and whether it moves freely.
    protected virtual void OnLockChanged(int prevMask, int newMask, int value)
    {
        bool isHeld = locks.HasLock(DragEntryLocks.SnappingApply) || locks.HasLock(DragEntryLocks.SnappingMove);
        // A place locks the body only once the hand is off it. Dragged over a place: not locked,
        // and no collisions. Let go there while a snapping lock remains: locked, with collisions.
        // Dragged in the open: not locked, and collisions only with CollisionsOnDrag.
        bool isLocked = isMove || isHeld && !isDrag;
        _rigidbodyModifier.SetDetectCollisions(isLocked || !isDrag || !isHeld && Has(DragDropAttributes.CollisionsOnDrag));
        _rigidbodyModifier.SetKinematicTrigger(isLocked);
    }

    /// <summary>
    /// Gives the way to add, not the new place: if Limit turns x 2.5 into 2, the way is -0.5 before
    /// Free filters it.
    /// </summary>
    private Vector3 WayInside(Vector3 place, Vector3 size) => rigidbodyInstance.Free(_limits.value.Limit(place, size) - place);

    private bool IsInHand => dragJoint.isActive && !rigidbodyInstance.Kinematic;

    private void Follow(Vector3 position)
    {
        dragJoint.SetTarget(position);
        if (!IsInHand)
            return;
        // A frame without time would divide by zero. Half of the old speed is kept to smooth
        // jerks: 2 before and 4 now give 3.
        if (Clock.Delta > 0)
            _handVelocity = Vector3.Lerp(_handVelocity, (position - _handPosition) / Clock.Delta, 0.5f);
        _handPosition = position;
        // Into places it may also go deeper.
        var way = (snapping != null ? position - Object.Position : rigidbodyInstance.Free(position - Object.Position)) * followShare;
        // Moves part of the way at once and leaves the rest to the joint: with followShare 0.7 and
        // a way of 1, the body goes 0.7. If it collides, FreeWay scales that down so that it
        // doesn't push through things.
        Object.Position += rigidbodyInstance.Collides ? way * _colliders.FreeWay(way) : way;
    }

    // It flies on as fast as the hand was.
    private void Throw()
    {
        float limit = _lerpMoveService.velocityJointConfig.terminateVelocityLimit, speed = _handVelocity.Length();
        // Only the length is cut, the direction stays: speed 10 with limit 5 is multiplied by 0.5.
        // The division runs only above the limit, so a resting hand doesn't divide by zero.
        rigidbodyInstance.Velocity = speed > limit ? _handVelocity * (limit / speed) : _handVelocity;
    }

    private void Follow(PointerEvent e, string message)
    {
        ApplyPosition(e);
        DebugMessage(message);
    }

    private void ApplyPosition(PointerEvent e)
    {
        var args = _projectionEventArgs;
        (args.allowSnap, args.allowOffset) = (true, true);
        (args.type, args.originRay, args.ray) = (e.type, e.ray, projection.ray);
        (args.targetPosition, args.projectionOrigin) = (projection.projection, projection.projectionOrigin);
        // While the rotation joint is active its target is kept, not the present rotation, which
        // would stop a turn halfway on the next event.
        args.targetRotation = Has(DragDropAttributes.OriginRotationOnDrag) ? originRotation
            : Has(DragDropAttributes.RotationJoint) && dragRotationJoint.isActive ? dragRotationJoint.targetPosition : Object.Rotation;
        // Not as the place below it has made it: that would shrink it again and again.
        args.targetScale = Has(DragDropAttributes.OriginScaleOnDrag) ? originScale : Has(DragDropAttributes.ScaleJoint) ? _ownScale : Object.LocalScale;
        // The subclass comes first and the listeners after it, so they have the last word. What
        // follows reads the position, rotation, scale and allowOffset from args, so their changes
        // take effect in this same event.
        OnProjection(args);
        onProjection?.Invoke(this, args);

        var position = args.targetPosition;
        // The lock is read after the listeners have run, so a SnappingEnter called by one of them
        // already lowers the lift: an offset of 0.1 with scaleOffsetOnSnap 0.5 adds 0.05.
        if (args.allowOffset)
            position += _visualOffset.clientPosition * (locks.HasLock(DragEntryLocks.SnappingMove) ? scaleOffsetOnSnap : 1);
        if (Has(DragDropAttributes.RotationJoint))
            dragRotationJoint.SetTarget(args.targetRotation);
        else
            Object.Rotation = args.targetRotation;
        // An active joint follows the target. A free body without one is only pushed back if it is
        // outside, and a kinematic one is left where it is.
        if (dragJoint.isActive)
            Follow(position);
        else if (!rigidbodyInstance.Kinematic && WayInside(Object.Position, Vector3.Zero) is var back && back != Vector3.Zero)
            _rigidbodyModifier.position += back;
        // Has to come after Follow, which sets the joint's target and has already moved the body
        // part of the way.
        BrutalApplyDragJoint();
        ScaleTo(args.targetScale);
    }

    private void BrutalApplyDragJoint()
    {
        if (_brutalApplyDragJoint < 1)
            return;
        // The pull fades in: with minimum 2 and maximum 10, the counts 10, 9 and 8 give 0, 0.5 and
        // 1, and it stays at 1 until the count runs out. The minimum is the divisor and has to be
        // above 0.
        float t = Math.Clamp((float)(_brutalApplyDragJointMax - _brutalApplyDragJoint) / _brutalApplyDragJointMin, 0, 1);
        _rigidbodyModifier.position += rigidbodyInstance.Free(dragJoint.targetPosition - Object.Position) * t;
        _brutalApplyDragJoint--;
    }
}
