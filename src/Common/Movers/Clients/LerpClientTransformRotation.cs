using Utils.Movers.Core.LerpMove;

namespace Utils.Movers.Core;

public class LerpClientTransformRotation(SceneObject it) : ILerpClient<Quaternion>
{
    public Quaternion lerpPosition
    {
        get => it.Rotation;
        set => it.Rotation = value;
    }
}
