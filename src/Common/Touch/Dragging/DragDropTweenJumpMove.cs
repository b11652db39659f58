using Utils.Tweens;

namespace Utils.Motions.Core.DragDrop;

/// <summary>How a thing jumps somewhere by itself.</summary>
public class DragDropTweenJumpMove
{
    private MotionEntryDragDropBase _entry;

    /// <summary>From so far away it jumps at full height.</summary>
    public float jumpDistance = 2;
    public float jumpHeight = 0.5f;

    /// <summary>Seconds.</summary>
    public float duration = 0.3f;
    public Ease easeCurve = Ease.Smooth;

    public void Inject(MotionEntryDragDropBase entry) => _entry = entry;

    public Tween Do(Vector3 target)
    {
        float height = Math.Clamp(MathF.Abs(target.X - _entry.Object.Position.X) / jumpDistance, 0, 1) * jumpHeight;
        return new JumpTween(_entry.rigidbodyInstance, target, height).Do(duration, easeCurve);
    }
}
