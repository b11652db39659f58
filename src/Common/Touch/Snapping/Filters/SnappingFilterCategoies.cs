namespace Utils.Motions.Core.DragDrop.Snapping;

/// <summary>None of those denied, and if some are allowed only these.</summary>
public class SnappingFilterCategoies : SnappingFilter
{
    [FromScene] public DragEntryCategory[] allowCategories = [], denyCategories = [];

    protected override bool Filter(MotionEntryDragDropBase dragDrop) =>
        !denyCategories.Any(dragDrop.HasCategory) && (allowCategories.Length == 0 || allowCategories.Any(dragDrop.HasCategory));
}
