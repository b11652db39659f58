namespace Utils.Motions.Core.DragDrop.Components;

/// <summary>In the hand the thing turns like another object.</summary>
public class DragComponentRotateOnDrag : DragDropComponent, IMotionEntryDragDropInject
{
    private MotionEntryDragDropBase _entry;

    [FromScene] public SceneObject rotateOnDrag;

    public void Inject(MotionEntryDragDropBase entry) => _entry = entry;

    public override void Init()
    {
        _entry.onStart += (_, _) => Turn();
        _entry.onSnappingLeave += (_, _) => Turn();
        _entry.onFinish += (_, _) => _entry.ApplyOriginRotation();
    }

    private void Turn() => _entry.rigidbodyRotation = rotateOnDrag.Rotation;
}
