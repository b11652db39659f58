using CoreUtils.Core.States;

namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>Keeps what it has, or gives it, in one state of an animator.</summary>
public class SnappingComponentLockForState : SnappingReaction
{
    [FromScene] public StateEventsListener animator;
    [FromScene] public string stateName = "";
    [FromScene] public bool lockDragEntries;

    /// <summary>In all others the other way round; off: they change nothing.</summary>
    [FromScene] public bool inverseForOthers;

    public override void Init() => animator.onStateEnter += (_, args) =>
    {
        if (args.stateInfo.Is(stateName))
            _snapping.lockDragEntries = lockDragEntries;
        else if (inverseForOthers)
            _snapping.lockDragEntries = !lockDragEntries;
    };
}
