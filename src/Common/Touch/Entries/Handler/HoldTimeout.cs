using Utils.PointersEvents;
using Utils.Timeline;

namespace Utils.Motions.Core.Handler;

/// <summary>Lets a finger take a thing only after it has rested for a while; without a time at once.</summary>
internal class HoldTimeout(float seconds, Action<PointerEvent> handle)
{
    private ActionToken? _timerToken;

    public void Start(PointerEvent e)
    {
        Cancel();
        if (seconds > 0)
            _timerToken = ActionsTimeline.Post(seconds, handle, e);
        else
            handle(e);
    }

    public void Cancel() => _timerToken?.Cancel();
}
