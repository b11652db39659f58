using Quarn.Core;
using Utils.Motions;
using Utils.PointersEvents;

namespace MiniGames.Games.Ship;

/// <summary>A finger that goes round the ship, anywhere in the picture, turns the helm. The helm never turns the ship against the wind or into a bank.</summary>
public sealed class ShipHelm : MotionsListener, IPointerEventsListener
{
    [FromScene] private Camera mainCamera;
    [FromScene] private SceneObject _ship;
    [FromScene] private SceneObject helmTransform;

    /// <summary>The ship turns so much less than the finger.</summary>
    [FromScene] private float sensitivity = 0.25f;
    [FromScene] private float handleJointK = 6;
    [FromScene] private float freeJointK = 1.5f;

    /// <summary>Around the wind.</summary>
    [FromScene] private RangeFloat angle = new(-45, 45);

    /// <summary>Toward a bank that is near.</summary>
    [FromScene] private float borderExcess = 3;
    private PointerFilter? _finger;
    private Vector2 _downDirection;
    private float _targetRotation;

    /// <summary>Where the ship shall head: degrees, to the right of straight on.</summary>
    public float Rotation { get; private set; }

    public override IPointerEventsListener CreateListener() => this;

    public void Listen(PointerEvent e, PointerEventsFilter filter)
    {
        var ship = mainCamera.ToScreen(_ship.Position);
        var direction = e.cursor - new Vector2(ship.X, ship.Y);
        if (e.type == PointerEventType.Start && _finger == null)
            (_finger, _targetRotation) = (e.pointer, Rotation);
        else if (e.pointer != _finger)
            return;
        else if (e.type is PointerEventType.Finish or PointerEventType.Cancel)
            _finger = null;
        else
            _targetRotation += Clockwise(_downDirection, direction) * sensitivity;
        _downDirection = direction;
    }

    public void UpdateItem(float dt, PointerEventsFilter filter)
    {
    }

    /// <param name="bank">As a course tells it.</param>
    public void Turn(Vector3 wind, float bank, bool isBoosted, float seconds)
    {
        float baseAngle = MathF.Atan2(wind.X, wind.Z) * 180 / MathF.PI;
        float least = baseAngle + (isBoosted ? 0 : bank < 0 ? -borderExcess : angle.min);
        float most = baseAngle + (isBoosted ? 0 : bank > 0 ? borderExcess : angle.max);
        _targetRotation = Math.Clamp(_targetRotation, least, most);
        Rotation += (_targetRotation - Rotation) * (1 - MathF.Exp(-(_finger == null ? freeJointK : handleJointK) * seconds));
        helmTransform.LocalAngles = new Vector3(0, 0, -Rotation / sensitivity);
    }

    private static float Clockwise(Vector2 from, Vector2 to) =>
        MathF.Atan2(from.Y * to.X - from.X * to.Y, Vector2.Dot(from, to)) * 180 / MathF.PI;
}
