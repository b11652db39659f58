/*
 * Raises Start at the touch but Handle only once the hold time has passed; until then handled is
 * false and the base passes on no moves.
 */
using Utils.PointersEvents;

namespace Utils.Motions.Core.Handler;

public class MotionEventHandlerTimeout : MotionEventHandler
{
    private readonly HoldTimeout _hold;

    public MotionEventHandlerTimeout(MotionEntry entry, float holdTimeout) : base(entry) => _hold = new HoldTimeout(holdTimeout, Handle);

    public override void OnCreateContainer(PointerEvent e)
    {
        entry.InvokeStart(e);
        _hold.Start(e);
    }

    public override void OnDisposeContainer(PointerEvent e)
    {
        base.OnDisposeContainer(e);
        // After an early release handled is still false, so no Finish was raised, and a late timer
        // would raise Handle with no Finish to follow.
        _hold.Cancel();
    }

    private void Handle(PointerEvent e)
    {
        handled = true;
        entry.InvokeHandle(e);
    }
}
