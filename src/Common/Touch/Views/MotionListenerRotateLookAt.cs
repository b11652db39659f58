using Quarn.Core;
using Utils.Movers.Core;
using Utils.Movers.Core.LerpMove;
using Utils.PointersEvents;

namespace Utils.Motions;

/// <summary>A swipe turns the camera about a point, within limits.</summary>
public class MotionListenerRotateLookAt : MotionsListener, IPointerEventsListener
{
    private readonly LerpMoveService _service = new();
    private LerpJoint<Quaternion> _cameraJoint;
    private Vector2 _startCursor, _startEuler;
    private bool _handled;

    [FromScene] public bool active = true;

    /// <summary>In screen heights: from here on the finger turns the camera and nothing else.</summary>
    [FromScene] public float handleDistance = 0.1f;
    [FromScene] public float jointK = 10, jointEps = 0.000001f;
    [FromScene] public SceneObject cameraRotationRoot;

    /// <summary>Degrees for each screen height.</summary>
    [FromScene] public float motionToDeg = 15;

    /// <summary>Degrees up and down, and to the sides.</summary>
    [FromScene] public RangeFloat rotationLimitsX, rotationLimitsY;

    public override IPointerEventsListener CreateListener()
    {
        _service.config = new LerpConfig { k = jointK, eps = jointEps };
        _cameraJoint = _service.AddJoint(new LerpClientTransformRotation(cameraRotationRoot));
        return this;
    }

    public void Listen(PointerEvent e, PointerEventsFilter filter)
    {
        if (!active || !Enabled)
            return;
        switch (e.type)
        {
            case PointerEventType.Start:
                filter.Listen(e.pointer);
                (_handled, _startCursor, _startEuler) = (false, e.heightNormalizedCursor, Angles());
                Turn(e);
                break;
            case PointerEventType.Move or PointerEventType.Idle:
                _handled |= Vector2.Distance(e.heightNormalizedCursor, _startCursor) > handleDistance;
                if (!_handled)
                    return;
                Turn(e);
                filter.Handle(e.pointer);
                break;
            case PointerEventType.Finish or PointerEventType.Cancel:
                if (_handled)
                    Turn(e);
                _handled = false;
                filter.Clear();
                break;
        }
    }

    public void UpdateItem(float dt, PointerEventsFilter filter) => _service.Update(dt);

    /// <summary>A little push, away from the nearer limit.</summary>
    public void Kick(Vector2 direction)
    {
        if (_handled)
            return;
        var angles = Angles();
        Aim(angles + new Vector2(Kick(direction.X, angles.X, rotationLimitsX), Kick(direction.Y, angles.Y, rotationLimitsY)));
    }

    /// <summary>Into -180 to 180.</summary>
    public static float RemapAngle(float value) => MathF.IEEERemainder(value, 360);

    private static float Kick(float push, float angle, RangeFloat limits) => MathF.Abs(angle - limits.min) > MathF.Abs(angle - limits.max) ? -push : push;

    private Vector2 Angles()
    {
        var angles = Calc.ToAngles(_cameraJoint.client.lerpPosition);
        return new Vector2(RemapAngle(angles.X), RemapAngle(angles.Y));
    }

    private void Turn(PointerEvent e)
    {
        var way = (e.heightNormalizedCursor - _startCursor) * motionToDeg;
        Aim(new Vector2(rotationLimitsX.Clamp(RemapAngle(_startEuler.X - way.Y)), rotationLimitsY.Clamp(RemapAngle(_startEuler.Y + way.X))));
    }

    private void Aim(Vector2 angles) => _cameraJoint.SetTargetPosition(Calc.FromAngles(new Vector3(angles, 0)));
}
