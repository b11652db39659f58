using Utils.PointersEvents;

namespace Utils.Motions.Core.Handler;

/// <summary>Turns what one finger does into the events of one thing.</summary>
public abstract class MotionEventHandler(MotionEntry entry)
{
    /// <summary>The finger belongs to the thing: no view moves with it any more.</summary>
    public bool handled { get; protected set; }

    protected MotionEntry entry { get; } = entry;

    public abstract void OnCreateContainer(PointerEvent e);

    public virtual void ExecuteEvent(PointerEvent e)
    {
        if (handled && e.type == PointerEventType.Move)
            entry.InvokeMove(e);
        else if (handled && e.type == PointerEventType.Idle)
            entry.InvokeIdle(e);
    }

    public virtual void OnDisposeContainer(PointerEvent e)
    {
        if (!handled)
            return;
        handled = false;
        if (entry.Exists())
            entry.InvokeFinish(e);
    }
}
