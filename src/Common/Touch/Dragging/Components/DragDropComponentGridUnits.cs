using Utils.Motions.Core.DragDrop.Snapping;

namespace Utils.Motions.Core.DragDrop.Components;

/// <summary>How many cells of a grid the thing covers.</summary>
public class DragDropComponentGridUnits : DragDropComponent
{
    [FromScene] public GridUnit unit;
    [FromScene] public int sizeX = 1, sizeY = 1;
}
