using CoreUtils.Core.States;

namespace Utils.Timeline;

/// <summary>Runs a timer while the animator is in one state.</summary>
[Needs(typeof(StateEventsListener))]
public class StartTimerForState : Component
{
    [FromScene] public string stateName = "";
    [FromScene] public Timer timer;
    [FromScene] public bool restart;

    protected override void OnCreated()
    {
        var listener = Object.Get<StateEventsListener>()!;
        listener.onStateEnter += (_, args) =>
        {
            if (!args.stateInfo.Is(stateName))
                return;
            if (restart)
                timer.CancelTimer();
            timer.StartTimer();
        };
        listener.onStateExit += (_, args) =>
        {
            if (args.stateInfo.Is(stateName))
                timer.CancelTimer();
        };
    }
}
