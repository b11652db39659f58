using Utils.Motions.Core.DragDrop.Components;
using Velko.Asyncs;

namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>What is let go here goes on by itself after a while, if it knows where.</summary>
public class SnappingComponentMoveEntry : SnappingReaction
{
    /// <summary>Seconds.</summary>
    [FromScene] public float timeout = 1;

    protected override void OnFinish(MotionEntryDragDropBase entry)
    {
        if (entry.FindDragDropComponent<IDragDropComponentMove>() is not { } mover)
            return;
        entry.allowMotion = false;
        Planner.Chain(entry.Object).AddTimeout(timeout)
            .AddAction(Release, entry)
            .AddFunc(mover.Move)
            .AddAction(() => entry.allowMotion = true, CommandAttributes.InvokeOnTerminate);
    }

    private void Release(MotionEntryDragDropBase entry)
    {
        if (entry.snapping == _snapping)
            _snapping.ForceRemoveSnapping(entry);
    }
}
