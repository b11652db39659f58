namespace Utils.Motions.Core.DragDrop.Snapping;

public class SnappingFilterCategory : SnappingFilter
{
    [FromScene] public DragEntryCategory category;
    [FromScene] public bool inverse;

    protected override bool Filter(MotionEntryDragDropBase dragDrop) => dragDrop.HasCategory(category) != inverse;
}
