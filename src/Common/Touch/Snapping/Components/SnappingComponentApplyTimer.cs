using CoreUtils.Core;
using Utils.Timeline;

namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>Does something if a thing was held over the place long enough, as a cup under the tap.</summary>
public class SnappingComponentApplyTimer : SnappingReaction
{
    [FromScene] public Timer timer;
    [FromScene] public ApplyAction? applyListener;

    protected override void OnEnter(MotionEntryDragDropBase entry) => timer.StartTimer();

    protected override void OnLeave(MotionEntryDragDropBase entry) => End();

    protected override void OnFinish(MotionEntryDragDropBase entry) => End();

    private void End()
    {
        if (timer.isComplete && applyListener != null)
            applyListener.Apply();
        timer.CancelTimer();
    }
}
