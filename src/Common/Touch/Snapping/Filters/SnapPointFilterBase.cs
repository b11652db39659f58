namespace Utils.Motions.Core.DragDrop.Snapping;

/// <summary>On a place's snap point: another point for some things.</summary>
public abstract class SnapPointFilterBase : Component
{
    public abstract SceneObject? GetSnapPoint(MotionEntryDragDropBase entry);
}
