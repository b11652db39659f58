namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>The other places take things only while all of these are empty.</summary>
public class SnappingComponentSnappingChanger : SnappingReaction
{
    [FromScene] public DragSnappingBase[] thisSnappingGroup = [], otherSnappingGroup = [];

    protected override void OnFinish(MotionEntryDragDropBase entry) => Check();

    protected override void OnLeave(MotionEntryDragDropBase entry) => Check();

    private void Check()
    {
        bool isEmpty = Array.TrueForAll(thisSnappingGroup, static place => place.IsEmpty());
        foreach (var place in otherSnappingGroup)
            place.allowSnap = isEmpty;
    }
}
