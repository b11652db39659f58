namespace Utils.Motions.Core.DragDrop;

/// <summary>Finds what a thing would be dropped on.</summary>
public class DragDropTargetsFilter(MotionRaycaster raycaster, MotionEntryDragDropLegacy entry)
{
    public DragEntryTarget? RaycastEntryTarget(Ray ray) => raycaster.RaycastFirst<DragEntryTarget>(ray, entry.Object, target => target.Filter(entry));
}
