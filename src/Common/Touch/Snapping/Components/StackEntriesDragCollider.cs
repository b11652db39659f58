using Utils.Motions.Core.DragDrop.Components;

namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>What lies on the pile is felt all over it. Each thing needs a DragColliderSwitch.</summary>
public class StackEntriesDragCollider : SnappingComponent
{
    public override void Init()
    {
        var stack = Object.Get<DragSnappingStack>()!;
        var box = Object.Get<Collider>()!;
        stack.onSnappingApply += (_, e) =>
        {
            if (e.entry.IsLive)
                e.entry.FindDragDropComponent<DragColliderSwitch>()?.SwitchCollider(box);
        };
        stack.onRemoveEntry += (_, e) => e.entry.FindDragDropComponent<DragColliderSwitch>()?.Deactivate();
    }
}
