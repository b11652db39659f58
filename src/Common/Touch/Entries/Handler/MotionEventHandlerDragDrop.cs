/*
 * Common part of the drag handlers: it builds a snapping resolver for the entry and feeds it the
 * entry's projection events from construction until disposal. Subclasses decide when to call
 * Handle, which starts the drag.
 */
using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Snapping;
using Utils.PointersEvents;

namespace Utils.Motions.Core.Handler;

/// <summary>Drags a thing and finds the places that it comes over.</summary>
public abstract class MotionEventHandlerDragDrop : MotionEventHandler
{
    private readonly DragEntrySnappingResolver _snappingResolver;
    private readonly MotionEntryDragDropBase _entry;

    protected MotionEventHandlerDragDrop(MotionEntryDragDropBase entry, MotionRaycaster motionRaycaster) : base(entry)
    {
        _entry = entry;
        _snappingResolver = new DragEntrySnappingResolver(entry, motionRaycaster);
        entry.onProjection += OnProjection;
    }

    public override void OnDisposeContainer(PointerEvent e)
    {
        // Finish runs while still subscribed, so projections raised during it reach the resolver.
        // The finally unsubscribes even if a listener throws, or the entry would keep feeding a
        // finished handler.
        try
        {
            base.OnDisposeContainer(e);
        }
        finally
        {
            _entry.onProjection -= OnProjection;
        }
    }

    protected void Handle(PointerEvent e)
    {
        entry.InvokeStart(e);
        // Set only after Start has returned: if Start throws, disposal raises no Finish.
        handled = true;
        entry.InvokeHandle(e);
    }

    private void OnProjection(MotionEntryDragDropBase sender, ProjectionEventArgs e) => _snappingResolver.OnProjection(e);
}
