using CoreUtils.Core.States;

namespace Utils.Motions.Core.DragDrop.Snapping;

/// <summary>A place drops what it holds when an animator leaves one state.</summary>
public class RemovePointSnappingOnStateExit : Component
{
    [FromScene] public string stateName = "";
    [FromScene] public StateEventsListener stateEventsListener;
    [FromScene] public DragSnappingPoint snappingPoint;

    protected override void OnCreated() => stateEventsListener.onStateExit += (_, args) =>
    {
        if (args.stateInfo.Is(stateName) && snappingPoint.snapEntry != null)
            snappingPoint.ForceRemoveSnapping(snappingPoint.snapEntry);
    };
}
