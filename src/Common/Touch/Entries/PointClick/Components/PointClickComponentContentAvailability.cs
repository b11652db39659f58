using Utils.Motions.Core.DragDrop.Snapping;
using Utils.PointersEvents;

namespace Utils.Motions.Core.PointClick.Components;

/// <summary>Each click opens closed places and closes open ones.</summary>
public class PointClickComponentContentAvailability : PointClickReaction
{
    [FromScene] public DragSnappingBase[] snappings = [];

    protected override void OnClick(PointerEvent e)
    {
        foreach (var place in snappings)
            place.allowSnap = !place.allowSnap;
    }
}
