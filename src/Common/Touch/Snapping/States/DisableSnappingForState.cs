using CoreUtils.Core.States;

namespace Utils.Motions.Core.DragDrop.Snapping;

/// <summary>A place takes nothing during one state of an animator.</summary>
public class DisableSnappingForState : Component
{
    [FromScene] public string stateName = "";
    [FromScene] public bool breakSnapping;
    [FromScene] public StateEventsListener stateEventsListener;
    [FromScene] public DragSnappingBase snapping;

    protected override void OnCreated()
    {
        stateEventsListener.onStateEnter += (_, args) => Allow(args, false);
        stateEventsListener.onStateExit += (_, args) => Allow(args, true);
    }

    private void Allow(StateEventArgs args, bool value)
    {
        if (!Enabled || !args.stateInfo.Is(stateName))
            return;
        snapping.allowSnap = value;
        if (breakSnapping && !value)
            snapping.BreakSnapping();
    }
}
