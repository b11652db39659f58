/*
 * Takes the reports of places and turns them into locks and events. Enter and Move concern a place
 * the body is merely over, under the SnappingMove lock, which Leave or Finish takes away.
 * ReportSnapping and ReportSnappingRemove concern the one place that holds it, kept in the
 * snapping property under the SnappingApply lock. The locks in turn decide in OnLockChanged how
 * the body collides and moves.
 */
using Utils.Motions.Core.DragDrop.Snapping;

namespace Utils.Motions.Core.DragDrop;

// What places tell it.
public partial class MotionEntryDragDropBase
{
    /// <summary>
    /// Both argument objects are reused by the Raise methods, so listeners must not keep them. A
    /// report made from inside a listener overwrites what later listeners of the first event read.
    /// </summary>
    private readonly DragDropSnappingPojectionEventArgs _dragDropSnappingProjectionEventArgs = new();
    private readonly DragDropSnappingEventArgs _snappingEventArgs = new();

    /// <summary>Comes over a place.</summary>
    public event DragDropSnappingProjectionEvent? onSnappingEnter;

    public event DragDropSnappingProjectionEvent? onSnappingLeave;

    public event DragDropSnappingProjectionEvent? onSnappingMove;

    /// <summary>Let go over a place.</summary>
    public event DragDropSnappingProjectionEvent? onSnappingFinish;

    /// <summary>A place holds it.</summary>
    public event DragDropSnappingEvent? onSnappingApply;

    public event DragDropSnappingEvent? onSnappingRemove;

    /// <summary>
    /// The parameter hides the property of the same name: a place that is entered does not hold the
    /// body yet. The hook runs before the event, so listeners find the lock already set.
    /// </summary>
    public void SnappingEnter(DragSnappingBase snapping, ProjectionEventArgs e)
    {
        OnSnappingEnter(snapping, e);
        Raise(onSnappingEnter, snapping, e);
    }

    public void SnappingLeave(DragSnappingBase snapping, ProjectionEventArgs e)
    {
        OnSnappingLeave(snapping, e);
        Raise(onSnappingLeave, snapping, e);
    }

    public void SnappingMove(DragSnappingBase snapping, ProjectionEventArgs e)
    {
        OnSnappingMove(snapping, e);
        Raise(onSnappingMove, snapping, e);
    }

    /// <summary>
    /// Ends the hover as Leave does. Being held is a separate step, which the place makes through
    /// ReportSnapping.
    /// </summary>
    public void SnappingFinish(DragSnappingBase snapping, ProjectionEventArgs e)
    {
        OnSnappingFinish(snapping, e);
        Raise(onSnappingFinish, snapping, e);
    }

    /// <summary>A place has taken it; the one before lets go first.</summary>
    public void ReportSnapping(DragSnappingBase place)
    {
        // A repeated report by the same place raises nothing.
        if (snapping == place)
            return;
        // Must happen while the property still names the old place, as ReportSnappingRemove
        // refuses any other.
        if (snapping != null)
            snapping.ForceRemoveSnapping(this);
        snapping = place;
        // Listeners already see the new place in snapping, but SnappingApply is added only after
        // them, so the body is not yet locked on its account.
        Raise(onSnappingApply, place);
        locks.Add(DragEntryLocks.SnappingApply);
        DebugMessage("snap");
    }

    public void ReportSnappingRemove(DragSnappingBase place)
    {
        // A late report from an earlier place must not free the body from the one that holds it
        // now.
        if (snapping != place)
        {
            Log.Warning("ReportSnappingRemove: snapping from wrong snapping", this);
            return;
        }
        // Property and lock are cleared before the event, so a listener finds the body free and
        // can give it to another place.
        snapping = null;
        locks.Remove(DragEntryLocks.SnappingApply);
        Raise(onSnappingRemove, place);
        DebugMessage("unsnap");
    }

    /// <summary>
    /// An override has to call the base, or the lock is missing and neither the lower lift nor the
    /// collision rules for a hover apply.
    /// </summary>
    protected virtual void OnSnappingEnter(DragSnappingBase snapping, ProjectionEventArgs e) => locks.Add(DragEntryLocks.SnappingMove);

    protected virtual void OnSnappingLeave(DragSnappingBase snapping, ProjectionEventArgs e) => locks.Remove(DragEntryLocks.SnappingMove);

    protected virtual void OnSnappingMove(DragSnappingBase snapping, ProjectionEventArgs e) { }

    /// <summary>
    /// Needs the base call in an override as well: a SnappingMove lock left behind would keep the
    /// body locked after the drag.
    /// </summary>
    protected virtual void OnSnappingFinish(DragSnappingBase snapping, ProjectionEventArgs e) => locks.Remove(DragEntryLocks.SnappingMove);

    private void Raise(DragDropSnappingProjectionEvent? kind, DragSnappingBase place, ProjectionEventArgs e)
    {
        _dragDropSnappingProjectionEventArgs.snapping = place;
        _dragDropSnappingProjectionEventArgs.projectionEventArgs = e;
        kind?.Invoke(this, _dragDropSnappingProjectionEventArgs);
    }

    private void Raise(DragDropSnappingEvent? kind, DragSnappingBase place)
    {
        _snappingEventArgs.snapping = place;
        kind?.Invoke(this, _snappingEventArgs);
    }
}
