namespace Utils.Core;

/// <summary>Locked while any bit is.</summary>
public class LocksIntMask : LocksBase
{
    private int _locks;

    /// <summary>A mask without any of these locks nothing.</summary>
    public int allowedLocks { get; private set; } = int.MaxValue;

    public void AddMask(int value)
    {
        if ((value & allowedLocks) == 0)
            return;
        if (_locks == 0)
            Lock();
        Change(_locks | value, value);
    }

    /// <summary>Only when all of these bits are locked.</summary>
    public void RemoveMask(int value)
    {
        if (value == 0 || !HasLock(value))
            return;
        Change(_locks & ~value, value);
        if (_locks == 0)
            UnLock();
    }

    public bool HasLock(int value) => (_locks & value) == value;

    /// <summary>Bits already locked stay so.</summary>
    public void SetLockAllowed(int value, bool allowed) => allowedLocks = allowed ? allowedLocks | value : allowedLocks & ~value;

    protected virtual void OnChange(int prevMask, int newMask, int value) { }

    private void Change(int mask, int value)
    {
        int before = _locks;
        _locks = mask;
        if (mask != before)
            OnChange(before, mask, value);
    }
}
