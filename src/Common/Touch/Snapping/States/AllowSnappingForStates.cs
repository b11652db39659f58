using CoreUtils.Core.States;

namespace Utils.Motions.Core.DragDrop.Snapping;

/// <summary>A place takes things only in some states of an animator: an open drawer does, a closed one does not.</summary>
public class AllowSnappingForStates : Component
{
    [FromScene] public string[] states = [];
    [FromScene] public bool controlProjection, controlGameObjectActive, inverse, breakSnapping;
    [FromScene] public StateEventsListener stateEventsListener;
    [FromScene] public DragSnappingBase snapping;

    protected override void OnCreated() => stateEventsListener.onStateEnter += (_, args) =>
    {
        bool allowed = Array.Exists(states, args.stateInfo.Is) != inverse;
        snapping.allowSnap = allowed;
        if (controlProjection)
            snapping.allowProjection = allowed;
        if (controlGameObjectActive)
            snapping.Object.Active = allowed;
        if (breakSnapping && !allowed)
            snapping.BreakSnapping();
    };
}
