using QuarnGeometry.Core.Frustum;

namespace Utils.Motions.Core.DragDrop.Snapping.UpdateService;

public class SnappingUpdateProxy(SnappingUpdateMode mode, Bounds bounds, ISnappingUpdate update) : IAabb
{
    public SnappingUpdateMode mode { get; } = mode;

    public ISnappingUpdate update { get; } = update;

    public Bounds bounds { get; } = bounds;
}
