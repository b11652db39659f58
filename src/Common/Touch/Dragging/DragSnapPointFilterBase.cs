using Utils.Motions.Core.DragDrop.Snapping;

namespace Utils.Motions.Core.DragDrop;

/// <summary>On a thing's snap point: another point for some places.</summary>
public abstract class DragSnapPointFilterBase : Component
{
    public abstract SnapTransform GetSnapPoint(DragSnappingBase snapping);
}
