namespace Engine;

public interface IDropTarget
{
    /// <summary>`pointer.Dragged` was let go here; its OnEndDrag follows.</summary>
    void OnDrop(Pointer pointer);
}
