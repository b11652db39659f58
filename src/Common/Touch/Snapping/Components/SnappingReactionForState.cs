using CoreUtils.Core.States;

namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>Changes its place in one state of an animator.</summary>
public abstract class SnappingReactionForState : SnappingReaction
{
    [FromScene] public StateEventsListener animator;
    [FromScene] public string stateName = "";

    /// <summary>In all others the other way round; off: they change nothing.</summary>
    [FromScene] public bool inverseForOthers;

    public override void Init() => animator.onStateEnter += (_, args) =>
    {
        bool isHere = args.stateInfo.Is(stateName);
        if (isHere || inverseForOthers)
            Change(isHere);
    };

    protected abstract void Change(bool isHere);
}
