using Utils.Movers.Core.LerpMove;

namespace Utils.Movers.Core;

/// <summary>Degrees from 0 to 360, so a way across 0 leads all around.</summary>
public class LerpClientEuler(SceneObject it) : ILerpClient<Vector3>
{
    public Vector3 lerpPosition
    {
        get => it.Angles;
        set => it.Angles = value;
    }
}
