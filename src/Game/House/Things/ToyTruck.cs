using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Components;

namespace Zuraverov.Childroom;

/// <summary>Faces the way it is pushed, on wheels that turn.</summary>
public sealed class ToyTruck : DragDropComponent, IMotionEntryDragDropInject
{
    private Vector3 _lastPosition;
    private float _rolled;

    /// <summary>So far it must go before it turns.</summary>
    [FromScene] public float turningWay = 0.2f;
    [FromScene] public string animationKey = "Right";
    [FromScene] public Animator animator;
    [FromScene] private SceneObject[] _wheels = [];
    [FromScene] private float _wheelRadius = 0.164f;

    public void Inject(MotionEntryDragDropBase entry)
    {
        entry.onStart += (_, _) =>
        {
            _lastPosition = Object.Position;
            _rolled = _lastPosition.X;
        };
        entry.onMove += (_, _) =>
        {
            Roll();
            float way = Object.Position.X - _lastPosition.X;
            if (MathF.Abs(way) < turningWay)
                return;
            _lastPosition = Object.Position;
            animator.Set(animationKey, way > 0);
        };
    }

    // Drawn facing left, it is mirrored when it goes right: forwards the wheels turn the same way.
    private void Roll()
    {
        float way = _rolled - Object.Position.X;
        _rolled = Object.Position.X;
        foreach (var wheel in _wheels)
            wheel.LocalAngles += Vector3.UnitZ * (animator.Get<bool>(animationKey) ? -way : way) / _wheelRadius * 180 / MathF.PI;
    }
}
