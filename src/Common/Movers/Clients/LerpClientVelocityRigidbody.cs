using Utils.Movers.Core.LerpMove;

namespace Utils.Movers.Core;

public class LerpClientVelocityRigidbody(Body body) : ILerpClientVelocity
{
    public Vector3 lerpPosition => body.Object.Position;

    public Vector3 lerpVelocity
    {
        get => body.Velocity;
        set => body.Velocity = value;
    }

    public void OnTerminateJoint() { }

    public void OnRemoveJoint() { }
}
