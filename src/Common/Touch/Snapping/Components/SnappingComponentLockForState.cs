namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>Keeps what it has, or gives it, in one state of an animator.</summary>
public class SnappingComponentLockForState : SnappingReactionForState
{
    [FromScene] public bool lockDragEntries;

    protected override void Change(bool isHere) => _snapping.lockDragEntries = lockDragEntries == isHere;
}
