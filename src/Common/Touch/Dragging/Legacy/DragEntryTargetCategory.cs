namespace Utils.Motions.Core.DragDrop;

public abstract class DragEntryTargetCategory : DragEntryTarget
{
    [FromScene] public DragEntryCategory[] categories = [];

    public override bool Filter(MotionEntryDragDropLegacy entry) => entry.category is { } category && categories.Contains(category);
}
