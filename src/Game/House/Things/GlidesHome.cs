using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Components;

namespace Zuraverov.Things;

/// <summary>Let go anywhere but in a place, it goes back to where it belongs, if that is free.</summary>
public sealed class GlidesHome : DragDropComponentMoveToFreePoint
{
    public override void Inject(MotionEntryDragDropBase entry)
    {
        base.Inject(entry);
        entry.onFinish += (_, _) =>
        {
            if (entry.snapping == null && Array.Exists(points, point => point.snapEntry == null))
                Move();
        };
    }
}
