namespace Utils.Motions.Core.DragDrop;

/// <summary>Holds one thing, at its height and depth.</summary>
public class DragTargetPoint : DragEntryTargetCategory, IBindingTarget
{
    [FromScene] public SceneObject snapPoint;

    public SceneObject GetBindingTarget(SceneObject entry) => snapPoint;

    public override DragEntryTargetSnapResult ApplySnapping(DragEntryTargetSnapArgs args) => bindings != null && bindings.HasBinding(Object)
        ? new DragEntryTargetSnapResult(BindingStatus.None, args.entry, this, args.position, default, args.finish)
        : new DragEntryTargetSnapResult(BindingStatus.Position, args.entry, this, snapPoint.Position with { X = args.position.X }, default, args.finish);
}
