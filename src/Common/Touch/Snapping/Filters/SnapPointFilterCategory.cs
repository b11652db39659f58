namespace Utils.Motions.Core.DragDrop.Snapping;

public class SnapPointFilterCategory : SnapPointFilterBase
{
    [FromScene] public SceneObject snapPoint;
    [FromScene] public DragEntryCategory[] categories = [];

    public override SceneObject? GetSnapPoint(MotionEntryDragDropBase entry) => categories.Any(entry.HasCategory) ? snapPoint : null;
}
