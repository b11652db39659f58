using Utils.Movers.Core.LerpMove;

namespace Utils.Movers.Core;

public class LerpClientTransform(SceneObject it) : ILerpClient<Vector3>
{
    public Vector3 lerpPosition
    {
        get => it.Position;
        set => it.Position = value;
    }
}
