namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>Hears what comes to the place beside it. Kinds override what they care for.</summary>
public abstract class SnappingReaction : SnappingComponent, ISnappingInject
{
    protected DragSnappingBase _snapping { get; private set; }

    public virtual void Inject(DragSnappingBase snapping)
    {
        _snapping = snapping;
        snapping.onSnappingEnter += (_, e) => OnEnter(e.entry);
        snapping.onSnappingLeave += (_, e) => OnLeave(e.entry);
        snapping.onSnappingFinish += (_, e) => OnFinish(e.entry);
        snapping.onSnappingApply += (_, e) => OnApply(e.entry, e.userEvent);
        snapping.onSnappingRemove += (_, e) => OnRemove(e.entry, e.userEvent);
    }

    protected virtual void OnEnter(MotionEntryDragDropBase entry) { }

    protected virtual void OnLeave(MotionEntryDragDropBase entry) { }

    /// <summary>Let go over the place.</summary>
    protected virtual void OnFinish(MotionEntryDragDropBase entry) { }

    /// <summary>By code also in each step while something lies there.</summary>
    protected virtual void OnApply(MotionEntryDragDropBase entry, bool userEvent) { }

    protected virtual void OnRemove(MotionEntryDragDropBase entry, bool userEvent) { }
}
