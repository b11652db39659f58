using Utils.Motions.Core.DragDrop.Components;

namespace Utils.Motions.Core.DragDrop.Snapping;

// Which cells a thing covers.
public partial class DragSnappingGrid
{
    private DragDropComponentGridUnits? UnitsOf(MotionEntryDragDropBase entry)
    {
        _wanted = gridUnit;
        return entry.FindDragDropComponent(_isWanted);
    }

    // Made once: the search runs at every move of a finger.
    private GridUnit? _wanted;
    private readonly Predicate<DragDropComponentGridUnits> _isWanted;

    public DragSnappingGrid() => _isWanted = units => units.unit == _wanted;

    // Odd sizes lie on the middle of a cell, even ones where cells meet.
    private Vector2 GetEntryOffset(MotionEntryDragDropBase entry) => UnitsOf(entry) is { } units
        ? new Vector2(units.sizeX % 2 / 2f, units.sizeY % 2 / 2f)
        : new Vector2(0.5f);

    private void GetValidSlots(MotionEntryDragDropBase entry, List<Vector2Int> result)
    {
        result.Clear();
        if (UnitsOf(entry) is not { } units)
            return;
        foreach (var slot in _gridSlots)
            if (Fits(slot.address, units, entry))
                result.Add(slot.address);
    }

    private bool Fits(Vector2Int anchor, DragDropComponentGridUnits units, MotionEntryDragDropBase entry)
    {
        for (int y = 0; y < units.sizeY; y++)
            for (int x = 0; x < units.sizeX; x++)
            {
                var address = Cell(anchor, units, x, y);
                if (!_grid.IsAddressValid(address) || _gridSlots[_grid.GetId(address)] is not { enabled: true } slot || slot.entry != null && slot.entry != entry)
                    return false;
            }
        return true;
    }

    private bool ApplyBindingToSlots(DragSnappingGridBinding binding)
    {
        Clear(binding.entry);
        if (UnitsOf(binding.entry) is not { } units || !Fits(binding.address, units, binding.entry))
            return false;
        for (int y = 0; y < units.sizeY; y++)
            for (int x = 0; x < units.sizeX; x++)
                _gridSlots[_grid.GetId(Cell(binding.address, units, x, y))].entry = binding.entry;
        return true;
    }

    private bool RemoveBinding(MotionEntryDragDropBase entry)
    {
        bool isRemoved = false;
        for (int i = snappingList.Count - 1; i >= 0; i--)
            if (snappingList[i].entry == entry)
            {
                snappingList.RemoveAt(i);
                isRemoved = true;
            }
        if (isRemoved)
            Clear(entry);
        return isRemoved;
    }

    private void Clear(MotionEntryDragDropBase entry)
    {
        foreach (var slot in _gridSlots)
            if (slot.entry == entry)
                slot.entry = null;
    }

    private static Vector2Int Cell(Vector2Int anchor, DragDropComponentGridUnits units, int x, int y) =>
        new(anchor.x + x - units.sizeX / 2, anchor.y + y - units.sizeY / 2);
}
