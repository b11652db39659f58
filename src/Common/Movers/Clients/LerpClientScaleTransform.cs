using Utils.Movers.Core.LerpMove;

namespace Utils.Movers.Core;

public class LerpClientScaleTransform(SceneObject it) : ILerpClient<Vector3>
{
    public Vector3 lerpPosition
    {
        get => it.LocalScale;
        set => it.LocalScale = value;
    }
}
