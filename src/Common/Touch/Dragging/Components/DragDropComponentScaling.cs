namespace Utils.Motions.Core.DragDrop.Components;

/// <summary>In the hand the thing is larger.</summary>
public class DragDropComponentScaling : DragDropComponent, IMotionEntryDragDropInject
{
    [FromScene] public float scale = 1.2f;

    public void Inject(MotionEntryDragDropBase entry)
    {
        entry.onStart += (_, _) => entry.ApplyScale(entry.originScale * scale);
        entry.onFinish += (_, _) => entry.ApplyOriginScale();
    }
}
