/*
 * Holds back the whole drag until the pointer has rested for holdTimeout; HoldTimeout then calls
 * Handle with the event of the first touch.
 */
using Utils.Motions.Core.DragDrop;
using Utils.PointersEvents;

namespace Utils.Motions.Core.Handler;

public class MotionEventHandlerDragDropTimeout : MotionEventHandlerDragDrop
{
    private readonly HoldTimeout _hold;

    public MotionEventHandlerDragDropTimeout(MotionEntryDragDropBase entry, MotionRaycaster motionRaycaster, float holdTimeout) : base(entry, motionRaycaster) =>
        _hold = new HoldTimeout(holdTimeout, Handle);

    public override void OnCreateContainer(PointerEvent e) => _hold.Start(e);

    public override void OnDisposeContainer(PointerEvent e)
    {
        base.OnDisposeContainer(e);
        // After an early release the timer must not fire, or Handle would start a drag on a
        // disposed handler.
        _hold.Cancel();
    }
}
