using Utils.Movers.Core.LerpMove;

namespace Utils.Movers.Core;

public class LerpClientAgularVelocityRigidbody(Body body) : ILerpClientAgularVelocity
{
    public Quaternion lerpPosition => body.Object.Rotation;

    public Vector3 lerpVelocity
    {
        get => body.Spin;
        set => body.Spin = value;
    }

    public void OnTerminateJoint() { }

    public void OnRemoveJoint() { }
}
