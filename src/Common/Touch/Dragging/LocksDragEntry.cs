/*
 * Keeps drag locks as bits of an int mask, casting DragEntryLocks to int, and passes the base's
 * change hook on as an event, which MotionEntryDragDropBase uses to switch collisions and free
 * movement.
 */
using Utils.Core;

namespace Utils.Motions.Core.DragDrop;

public delegate void LocksDragChanged(int prevMask, int newMask, int value);

public class LocksDragEntry : LocksIntMask
{
    public event LocksDragChanged? onChanged;

    public bool HasLock(DragEntryLocks value) => HasLock((int)value);

    public void Add(DragEntryLocks value) => AddMask((int)value);

    public void Remove(DragEntryLocks value) => RemoveMask((int)value);

    protected override void OnChange(int prevMask, int newMask, int value) => onChanged?.Invoke(prevMask, newMask, value);
}
