namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>How friends behave here: "Sit" on a chair, "Sleep" in a bed.</summary>
public class SnappingComponentEntryAnimatorStates : SnappingComponent
{
    [FromScene] public string snappingTriggers = "";

    public string GetSnappingTriggers() => snappingTriggers;
}
