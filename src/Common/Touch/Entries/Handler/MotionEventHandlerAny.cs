/*
 * Gives an entry the pointer from the first event after the touch: that event sets handled and
 * raises Handle, then events are passed on by their type.
 */
using Utils.PointersEvents;

namespace Utils.Motions.Core.Handler;

public class MotionEventHandlerAny(MotionEntry entry) : MotionEventHandler(entry)
{
    public override void OnCreateContainer(PointerEvent e) => entry.InvokeStart(e);

    /// <summary>
    /// If the first event is already a Finish, Handle and Click both come from it; the entry's
    /// Finish follows in the base's OnDisposeContainer, since handled is now true.
    /// </summary>
    public override void ExecuteEvent(PointerEvent e)
    {
        if (!handled)
        {
            handled = true;
            entry.InvokeHandle(e);
        }
        if (e.type == PointerEventType.Move)
            entry.InvokeMove(e);
        else if (e.type == PointerEventType.Finish)
            entry.InvokeClick(e);
        else if (e.type == PointerEventType.Idle)
            entry.InvokeIdle(e);
    }
}
