using Utils.Movers.Core;
using Utils.Movers.Core.LerpMove;

namespace MiniGames.Games.Quarn;

/// <summary>Turns the camera softly.</summary>
public sealed class CameraShieldRotate : Component
{
    private LerpJoint<Vector3> _joint;

    public void SetRotation(Vector3 degrees) => _joint.SetTargetPosition(degrees);

    protected override void OnCreated() => _joint = LerpMover.AddJoint(new LerpClientEulerProxy(Object));

    protected override void OnDestroyed() => _joint.Terminate();
}
