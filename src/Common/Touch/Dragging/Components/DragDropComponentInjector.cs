namespace Utils.Motions.Core.DragDrop.Components;

public class DragDropComponentInjector(MotionEntryDragDropBase entry, LocksDragEntry locks, IMotionInitStatus? motionInitStatus)
{
    public void Inject(DragDropComponent component)
    {
        if (component is IMotionEntryDragDropInject thing)
            thing.Inject(entry);
        if (component is IMotionInitStatusInject status)
            status.Inject(motionInitStatus);
        if (component is ILocksDragEntryInject locked)
            locked.Inject(locks);
    }
}
