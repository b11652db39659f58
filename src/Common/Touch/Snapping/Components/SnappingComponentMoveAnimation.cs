namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>Moves an object when something is let go here; then it is back at once.</summary>
public class SnappingComponentMoveAnimation : SnappingReaction
{
    private Vector3 _origin;
    private Tween? _tween;

    [FromScene] public SceneObject animationTarget;
    [FromScene] public float duration;
    [FromScene] public Vector3 offset;

    public override void Init() => _origin = animationTarget.LocalPosition;

    protected override void OnFinish(MotionEntryDragDropBase entry)
    {
        _tween?.Kill();
        _tween = Tween.Line().Then(Tween.Move(animationTarget, _origin + offset, duration, local: true)).Call(() => animationTarget.LocalPosition = _origin);
    }
}
