using CoreUtils.Core.States;

namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>Takes things, or none, in one state of an animator.</summary>
public class SnappingComponentAllowSnapForState : SnappingReaction
{
    [FromScene] public StateEventsListener animator;
    [FromScene] public string stateName = "";
    [FromScene] public bool allowSnap;

    /// <summary>In all others the other way round; off: they change nothing.</summary>
    [FromScene] public bool inverseForOthers;

    public override void Init() => animator.onStateEnter += (_, args) =>
    {
        if (args.stateInfo.Is(stateName))
            _snapping.motionLocks.Allow(this, allowSnap);
        else if (inverseForOthers)
            _snapping.motionLocks.Allow(this, !allowSnap);
    };
}
