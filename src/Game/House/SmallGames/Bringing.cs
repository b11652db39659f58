using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Snapping;
using Zuraverov.Items;

namespace Zuraverov.Common.SubGames;

/// <summary>Small games call things that the child may have left anywhere in the house.</summary>
internal static class Bringing
{
    /// <summary>It is left alone, and the child sees it or will see it fall down. Whatever was flung away has to be brought back.</summary>
    public static bool IsInReach(this MotionEntryDragDropBase thing) => thing.isDrag || thing.isMove
        || thing.snapping == null && Camera.Main!.ToView(thing.Object.Position) is { X: > 0.03f and < 0.97f, Y: > 0.01f and < 1.3f };

    /// <summary>Takes it from whoever holds it.</summary>
    public static void PutAt(this MotionEntryDragDropBase thing, Vector3 place)
    {
        if (thing.snapping != null)
            thing.snapping.ForceRemoveSnapping(thing);
        thing.ApplyOriginScale();
        thing.SnapRigidbodyPosition(place);
        thing.FindDragDropComponent<Groove>()!.Settle();
    }

    /// <summary>Back to where it was: onto its place, into a friend's hands, or where it stood.</summary>
    public static void GiveBack(this MotionEntryDragDropBase thing, DragSnappingBase? holder, Vector3 place)
    {
        if (holder != null && holder == thing.snapping)
            return;
        thing.PutAt(place);
        if (holder is DragSnappingPoint point && point != null && point.IsEmpty())
            point.SetEntry(thing);
        else if (holder is DragSnappingGrid hands && hands != null)
            hands.Add(thing);
    }
}
