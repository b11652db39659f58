namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>What is let go here shrinks, or grows, for a while.</summary>
public class SnappingComponentScaleEntry : SnappingReaction
{
    private Tween? _tween;

    [FromScene] public Vector3 scale;
    [FromScene] public float duration = 1;
    [FromScene] public float timeout = 0.5f;

    protected override void OnFinish(MotionEntryDragDropBase entry)
    {
        // Let go again while it is still small, it must not stay so.
        _tween?.Kill();
        _tween = new ScaleTween(entry.Object, scale, entry.originScale).Do(duration, timeout);
    }
}
