using Utils.Motions;
using Utils.Motions.Core.DragDrop;

namespace MiniGames.Games.Teeth;

/// <summary>Where the chosen tube is dropped.</summary>
public sealed class UIPasteTarget : DragEntryTarget
{
    [FromScene] public SceneObject snapPoint;

    public override void Init() => Object.Active = false;

    public override bool Filter(MotionEntryDragDropLegacy entry) => entry is UIPaste;

    public override DragEntryTargetSnapResult ApplySnapping(DragEntryTargetSnapArgs args) => args.finish
        ? new DragEntryTargetSnapResult(BindingStatus.VirtualBinding, args.entry, this, snapPoint.Position, snapPoint.Rotation, true)
        : new DragEntryTargetSnapResult(BindingStatus.Position, args.entry, this, args.position, Quaternion.Identity, false);
}
