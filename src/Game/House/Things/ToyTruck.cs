using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Components;

namespace Zuraverov.Childroom;

/// <summary>Faces the way it is pushed.</summary>
public sealed class ToyTruck : DragDropComponent, IMotionEntryDragDropInject
{
    private Vector3 _lastPosition;

    /// <summary>So far it must go before it turns.</summary>
    [FromScene] public float turningWay = 0.2f;
    [FromScene] public string animationKey = "Right";
    [FromScene] public Animator animator;

    public void Inject(MotionEntryDragDropBase entry)
    {
        entry.onStart += (_, _) => _lastPosition = Object.Position;
        entry.onMove += (_, _) =>
        {
            float way = Object.Position.X - _lastPosition.X;
            if (MathF.Abs(way) < turningWay)
                return;
            _lastPosition = Object.Position;
            animator.Set(animationKey, way > 0);
        };
    }
}
