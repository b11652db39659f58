using CoreUtils.Core;

namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>Does something when a pile grows or shrinks.</summary>
public class DragSnappingStackListener : SnappingComponent
{
    [FromScene] public ApplyAction? addAction, removeAction;
    [FromScene] public DragSnappingStack stack;

    public override void Init()
    {
        stack.onAddEntry += (_, _) => Apply(addAction);
        stack.onRemoveEntry += (_, _) => Apply(removeAction);
    }

    private static void Apply(ApplyAction? action)
    {
        if (action != null)
            action.Apply();
    }
}
