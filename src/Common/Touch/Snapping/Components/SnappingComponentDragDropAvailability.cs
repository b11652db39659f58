namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>While something lies here, another thing can't be touched or put into places.</summary>
public class SnappingComponentDragDropAvailability : SnappingReaction
{
    [FromScene] public MotionEntryDragDropBase itemDragDrop;
    [FromScene] public bool turnOffAllowMotion;
    [FromScene] public bool turnOffAllowSnap = true;

    protected override void OnFinish(MotionEntryDragDropBase entry) => Allow(false);

    protected override void OnLeave(MotionEntryDragDropBase entry) => Allow(true);

    private void Allow(bool value)
    {
        if (turnOffAllowMotion)
            itemDragDrop.allowMotion = value;
        if (turnOffAllowSnap)
            itemDragDrop.allowSnap = value;
    }
}
