/*
 * Starts the drag on the touch itself: creating the container calls Handle, with no hold time
 * before it.
 */
using Utils.Motions.Core.DragDrop;
using Utils.PointersEvents;

namespace Utils.Motions.Core.Handler;

public class MotionEventHandlerImmediate(MotionEntryDragDropBase entry, MotionRaycaster motionRaycaster) : MotionEventHandlerDragDrop(entry, motionRaycaster)
{
    public override void OnCreateContainer(PointerEvent e) => Handle(e);
}
