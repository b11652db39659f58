using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Components;
using Velko.Asyncs;

namespace Zuraverov.Bathroom;

/// <summary>A folded towel: the bucket washes it, the iron makes it smooth.</summary>
public sealed class Towel : DragDropMoveComponent
{
    [FromScene] public Animator animator;

    public MotionEntryDragDropBase dragEntry => _entry;

    public AsyncState Jump(SceneObject target) => Jump(target.Position);

    public void Smooth() => animator.Trigger("Finish");
}
