using CoreUtils.Core.States;

namespace Utils.Motions.Core.DragDrop.Snapping;

/// <summary>A place keeps nothing during one state of an animator.</summary>
public class ProjectionSnappingForState : Component
{
    [FromScene] public string stateName = "";
    [FromScene] public StateEventsListener stateEventsListener;
    [FromScene] public DragSnappingBase snapping;

    protected override void OnCreated()
    {
        stateEventsListener.onStateEnter += (_, args) => Set(args, true);
        stateEventsListener.onStateExit += (_, args) => Set(args, false);
    }

    private void Set(StateEventArgs args, bool value)
    {
        if (args.stateInfo.Is(stateName))
            snapping.onlyProjection = value;
    }
}
