/*
 * Base of touchable things: handlers call the Invoke methods, which turn a pointer event into
 * subclass hooks and public events. The order is OnMotion, the specific hook, onMotion, then the
 * specific event, so listeners see what the subclass has already changed. Permission is kept apart
 * in motionLocks, and the Invoke methods raise their events whether or not it is locked.
 */
using Utils.Core;
using Utils.PointersEvents;

namespace Utils.Motions.Core;

/// <summary>Something that can be touched, as long as nobody locks it.</summary>
public abstract class MotionEntry : Component
{
    /// <summary>
    /// Private key of the allowMotion lock, so that the setter touches no lock held under another
    /// key.
    /// </summary>
    private readonly object _motionLock = new();

    public event MotionEntryEvent? onStart;

    public event MotionEntryEvent? onHandle;

    public event MotionEntryEvent? onIdle;

    public event MotionEntryEvent? onMove;

    public event MotionEntryEvent? onClick;

    public event MotionEntryEvent? onFinish;

    /// <summary>Before each of the others.</summary>
    public event MotionEntryEvent? onMotion;

    /// <summary>
    /// Set by the base Init; an override that skips the base call leaves it false unless something
    /// else sets it.
    /// </summary>
    public bool isInitialized { get; set; }

    public Locks motionLocks { get; } = new();

    public bool isMotionAllowed => !motionLocks.isLocked;

    /// <summary>One lock among others: true opens only this one.</summary>
    public bool allowMotion
    {
        set => motionLocks.Allow(_motionLock, value);
    }

    /// <summary>What fingers do meanwhile waits.</summary>
    public virtual bool isBusy => false;

    public virtual void Init() => isInitialized = true;

    public void InvokeStart(PointerEvent e)
    {
        OnMotion(e);
        OnStart(e);
        Raise(onStart, e);
    }

    public void InvokeHandle(PointerEvent e)
    {
        OnMotion(e);
        OnHandle(e);
        Raise(onHandle, e);
    }

    public void InvokeIdle(PointerEvent e)
    {
        OnMotion(e);
        OnIdle(e);
        Raise(onIdle, e);
    }

    public void InvokeMove(PointerEvent e)
    {
        OnMotion(e);
        OnMove(e);
        Raise(onMove, e);
    }

    public void InvokeClick(PointerEvent e)
    {
        OnMotion(e);
        OnClick(e);
        Raise(onClick, e);
        // Comes after the hook and the listeners, so an exception in either means no report.
        MotionReports.ReportClick(Object.Name);
    }

    public void InvokeFinish(PointerEvent e)
    {
        OnMotion(e);
        OnFinish(e);
        Raise(onFinish, e);
    }

    protected virtual void OnMotion(PointerEvent e) { }

    protected virtual void OnStart(PointerEvent e) { }

    protected virtual void OnHandle(PointerEvent e) { }

    protected virtual void OnIdle(PointerEvent e) { }

    protected virtual void OnMove(PointerEvent e) { }

    protected virtual void OnClick(PointerEvent e) { }

    protected virtual void OnFinish(PointerEvent e) { }

    protected void Raise(MotionEntryEvent? kind, PointerEvent e)
    {
        // Both events get the same args. A null kind means the specific event has no listeners;
        // onMotion is raised all the same.
        var args = new MotionEntryEventArgs(e);
        onMotion?.Invoke(this, args);
        kind?.Invoke(this, args);
    }
}
