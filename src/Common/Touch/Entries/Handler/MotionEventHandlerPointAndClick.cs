using Utils.Motions.Core.PointClick;
using Utils.PointersEvents;

namespace Utils.Motions.Core.Handler;

/// <summary>A click where the finger comes down and up again. It never owns the finger, so a swipe over a door moves the view.</summary>
public class MotionEventHandlerPointAndClick(MotionEntryPointClick entryPointClick, MotionRaycaster motionRaycaster) : MotionEventHandler(entryPointClick)
{
    private bool _hover;

    public override void OnCreateContainer(PointerEvent e) => entry.InvokeStart(e);

    public override void ExecuteEvent(PointerEvent e)
    {
        bool hover = motionRaycaster.GetFirstEntry() == entry;
        if (hover != _hover)
        {
            _hover = hover;
            if (hover)
                entryPointClick.Enter(e);
            else
                entryPointClick.Leave(e);
        }
        if (e.type == PointerEventType.Move)
            entry.InvokeMove(e);
        else if (e.type == PointerEventType.Finish && hover)
            entry.InvokeClick(e);
        else if (e.type == PointerEventType.Idle)
            entry.InvokeIdle(e);
    }
}
