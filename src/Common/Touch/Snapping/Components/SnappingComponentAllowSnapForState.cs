namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>Takes things, or none, in one state of an animator.</summary>
public class SnappingComponentAllowSnapForState : SnappingReactionForState
{
    [FromScene] public bool allowSnap;

    protected override void Change(bool isHere) => _snapping.motionLocks.Allow(this, allowSnap == isHere);
}
