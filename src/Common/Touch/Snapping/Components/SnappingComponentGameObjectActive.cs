namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>Shows objects while something lies here, or hides them.</summary>
public class SnappingComponentGameObjectActive : SnappingReaction
{
    [FromScene] public bool inverse;
    [FromScene] public SceneObject[] gameObjects = [];

    protected override void OnApply(MotionEntryDragDropBase entry, bool userEvent) => Show(!inverse);

    protected override void OnRemove(MotionEntryDragDropBase entry, bool userEvent) => Show(inverse);

    private void Show(bool value)
    {
        foreach (var it in gameObjects)
            it.Active = value;
    }
}
