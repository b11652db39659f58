using Utils.Movers.Core.LerpMove;

namespace Utils.Movers.Core;

/// <summary>Turns the body itself, which therefore must not spin on.</summary>
public class LerpClientRotationRigidbody(Body body) : ILerpClient<Quaternion>
{
    public Quaternion lerpPosition
    {
        get => body.Object.Rotation;
        set
        {
            body.Spin = Vector3.Zero;
            body.Object.Rotation = value.Length() < float.Epsilon ? Quaternion.Identity : Quaternion.Normalize(value);
        }
    }
}
