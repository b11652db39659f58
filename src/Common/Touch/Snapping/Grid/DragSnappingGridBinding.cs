namespace Utils.Motions.Core.DragDrop.Snapping;

/// <summary>What lies on which cell: `{ address: { x: 1, y: 0 }, entry: Cup }`.</summary>
public struct DragSnappingGridBinding
{
    public Vector2Int address;
    public MotionEntryDragDropBase entry;
}

public class DragSnappingGridSlot
{
    public bool enabled = true;
    public int id;
    public Vector2Int address;

    /// <summary>What covers it.</summary>
    public MotionEntryDragDropBase? entry;
}
