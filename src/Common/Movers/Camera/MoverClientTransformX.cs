using Utils.Movers.Core.CameraMove;
using Utils.PointersEvents;

namespace Utils.Movers;

public class MoverClientTransformX(SceneObject transform) : IMoverClient
{
    public float clientPosition
    {
        get => transform.Position.X;
        set => transform.Position = transform.Position with { X = value };
    }

    public float getCursor(PointerEvent e) => e.heightNormalizedCursor.X;
}

public class MoverClientTransformY(SceneObject transform) : IMoverClient
{
    public float clientPosition
    {
        get => transform.Position.Y;
        set => transform.Position = transform.Position with { Y = value };
    }

    public float getCursor(PointerEvent e) => e.heightNormalizedCursor.Y;
}
