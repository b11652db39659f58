using Utils.Movers.Core.LerpMove;

namespace Utils.Movers.Core;

public class LerpClientRectTransform(Frame frame) : ILerpClient<Vector3>
{
    public Vector3 lerpPosition
    {
        get => frame.Offset with { Z = 0 };
        set => frame.Offset = value with { Z = frame.Offset.Z };
    }
}
