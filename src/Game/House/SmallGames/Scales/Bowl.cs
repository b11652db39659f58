using Utils.Motions.Core.DragDrop.Snapping;

namespace Zuraverov.Subgames.Balance;

public sealed class Bowl : Component
{
    [FromScene] public DragSnappingPoint[] targetPoints = [];

    /// <summary>What the child still holds weighs nothing.</summary>
    public int GetWeight()
    {
        int sum = 0;
        foreach (var point in targetPoints)
            if (point.snapEntry is { } entry && entry != null && !entry.isDrag && !entry.isMove && entry.Object.Get<Plummet>() is { } plummet)
                sum += plummet.weight;
        return sum;
    }
}
