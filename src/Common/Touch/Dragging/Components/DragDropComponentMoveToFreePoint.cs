using Utils.Motions.Core.DragDrop.Snapping;
using Velko.Asyncs;

namespace Utils.Motions.Core.DragDrop.Components;

/// <summary>Jumps into the first free place, or into the last one if none is free.</summary>
public class DragDropComponentMoveToFreePoint : DragDropMoveComponent, IDragDropComponentMove
{
    [FromScene] public DragSnappingPoint[] points = [];

    public AsyncState Move()
    {
        var point = Array.Find(points, it => it.snapEntry == null) ?? points.LastOrDefault();
        if (point == null)
            return Stay();
        var place = point.GetSnapPoint(_entry);
        _entry.rigidbodyRotation = place.Rotation;
        return Jump(place.Position, () => point.SetEntry(_entry));
    }
}
