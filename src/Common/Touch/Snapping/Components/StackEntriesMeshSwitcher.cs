using Utils.Motions.Core.DragDrop.Components;

namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>Parts of things aren't shown while they rest on the pile. Each thing needs a DragMeshSwitcher.</summary>
public class StackEntriesMeshSwitcher : SnappingReaction
{
    protected override void OnApply(MotionEntryDragDropBase entry, bool userEvent) => SwitchEntryMesh(entry, entry.isDrag || entry.isMove);

    protected override void OnRemove(MotionEntryDragDropBase entry, bool userEvent) => SwitchEntryMesh(entry, true);

    private void SwitchEntryMesh(MotionEntryDragDropBase entry, bool value)
    {
        if (entry.FindDragDropComponent<DragMeshSwitcher>() is { } switcher)
            switcher.SetActive(value);
        else
            Log.Warning($"No {nameof(DragMeshSwitcher)} component on entry", entry);
    }
}
