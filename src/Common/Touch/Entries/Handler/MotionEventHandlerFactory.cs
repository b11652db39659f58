/*
 * Picks the handler for an entry by its runtime type and the configured hold time; a null entry or
 * an unmatched type gives null. Arms are tried in order: a MotionEntryDragDropBase with
 * holdTimeout 0.3 gets the timeout handler, with 0 the immediate one, while a legacy entry gets
 * MotionEventHandlerTimeout either way.
 */
using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.PointClick;

namespace Utils.Motions.Core.Handler;

public class MotionEventHandlerFactory(MotionSystemConfig config)
{
    /// <summary>None for a kind that fingers can't move.</summary>
    public MotionEventHandler? Create(MotionEntry? entry, MotionRaycaster raycaster) => entry switch
    {
        MotionEntryDragDropLegacy => new MotionEventHandlerTimeout(entry, config.holdTimeout),
        MotionEntryDragDropBase dragDrop when config.holdTimeout > 0 => new MotionEventHandlerDragDropTimeout(dragDrop, raycaster, config.holdTimeout),
        MotionEntryDragDropBase dragDrop => new MotionEventHandlerImmediate(dragDrop, raycaster),
        MotionEntryAny => new MotionEventHandlerAny(entry),
        MotionEntryPointClick click => new MotionEventHandlerPointAndClick(click, raycaster),
        _ => null,
    };
}
