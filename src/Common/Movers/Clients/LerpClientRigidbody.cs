using Utils.Movers.Core.LerpMove;

namespace Utils.Movers.Core;

public class LerpClientRigidbody(Body body) : ILerpClient<Vector3>
{
    public Vector3 lerpPosition
    {
        get => body.Object.Position;
        set => body.Object.Position = value;
    }
}
