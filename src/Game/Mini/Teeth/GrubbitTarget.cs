using Utils.Motions;
using Utils.Motions.Core.DragDrop;
using Velko.SoundSystem;

namespace MiniGames.Games.Teeth;

/// <summary>Takes the cup into its paw.</summary>
public sealed class GrubbitTarget : DragEntryTarget, IBindingTarget
{
    [FromScene] public SceneObject snapBone;
    [FromScene] public AudioModel? cupSound;
    [Inject] private ISoundController _soundController;

    public override bool Filter(MotionEntryDragDropLegacy entry) => entry is Cup;

    public SceneObject GetBindingTarget(SceneObject entry) => snapBone;

    public override DragEntryTargetSnapResult ApplySnapping(DragEntryTargetSnapArgs args)
    {
        if (!args.finish)
            return new DragEntryTargetSnapResult(BindingStatus.VirtualBinding, args.entry, this, args.position, Quaternion.Identity, false);
        _soundController.Play(cupSound);
        return new DragEntryTargetSnapResult(BindingStatus.Position | BindingStatus.Rotation, args.entry, this, snapBone.Position, snapBone.Rotation, true);
    }
}
