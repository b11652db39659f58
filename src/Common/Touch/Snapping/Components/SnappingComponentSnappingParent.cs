namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>Other places take things only while this one is empty, or only while it isn't.</summary>
public class SnappingComponentSnappingParent : SnappingReaction
{
    [FromScene] public DragSnappingBase[] children = [];
    [FromScene] public bool inverse;

    public void Invalidate()
    {
        bool isEmpty = _snapping.IsEmpty();
        foreach (var child in children)
            child.allowSnap = isEmpty != inverse;
    }

    protected override void OnApply(MotionEntryDragDropBase entry, bool userEvent) => Invalidate();

    protected override void OnRemove(MotionEntryDragDropBase entry, bool userEvent) => Invalidate();
}
