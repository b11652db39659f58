namespace Utils.Motions.Core.DragDrop.Components;

/// <summary>Let go, the thing jumps back onto its pile.</summary>
[Needs(typeof(DragDropComponentMoveToStack))]
public class DragDropComponentReturnToStack : DragDropComponent
{
    /// <summary>Another place may keep it.</summary>
    [FromScene] public bool turnOffOnSnap;

    public override void Init()
    {
        var entry = Object.Get<MotionEntryDragDropBase>()!;
        var moveToStack = Object.Get<DragDropComponentMoveToStack>()!;
        entry.onFinish += (_, _) =>
        {
            if (!turnOffOnSnap || entry.snapping == null || entry.snapping == moveToStack.stack)
                moveToStack.MoveToStack();
        };
    }
}
