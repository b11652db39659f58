using Utils.Motions.Core.DragDrop.Snapping;

namespace Utils.Motions.Core.DragDrop;

public class DragSnapPointFilterCategory : DragSnapPointFilterBase
{
    [FromScene] public SnappingCategory[] categories = [];
    [FromScene] public SceneObject snapPoint;
    [FromScene] public bool useRotation;

    public override SnapTransform GetSnapPoint(DragSnappingBase snapping) =>
        snapping.snappingCategory is { } category && categories.Contains(category) ? new SnapTransform(snapPoint, useRotation, false) : default;
}
