using Utils.Motions.Core.DragDrop.Components;

namespace Utils.Motions.Core.DragDrop.Snapping;

/// <summary>Things that know one of these units.</summary>
public class SnappingFilterGridUnit : SnappingFilter
{
    [FromScene] public GridUnit[] units = [];

    protected override bool Filter(MotionEntryDragDropBase dragDrop) => dragDrop.FindDragDropComponent<DragDropComponentGridUnits>(it => units.Contains(it.unit)) != null;
}
