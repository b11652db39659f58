namespace Utils.Motions.Core.DragDrop.Components;

/// <summary>Parts of the thing that aren't shown on a pile.</summary>
public class DragMeshSwitcher : DragDropComponent
{
    [FromScene] public Drawable[] meshRenderers = [];

    public void SetActive(bool value)
    {
        foreach (var part in meshRenderers)
            part.Enabled = value;
    }
}
