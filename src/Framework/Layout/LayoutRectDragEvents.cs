namespace Quarn.Controls.Layout;

/// <summary>Tells of drags that begin on its rectangle or on anything in it that takes none itself.</summary>
public class LayoutRectDragEvents : LayoutRectEvents, IDraggable
{
    public event LayoutPointerEvent? BeginDrag;

    public event LayoutPointerEvent? Drag;

    public event LayoutPointerEvent? EndDrag;

    public virtual void OnBeginDrag(Pointer pointer) => BeginDrag?.Invoke(new(LayoutRect, pointer));

    public virtual void OnDrag(Pointer pointer) => Drag?.Invoke(new(LayoutRect, pointer));

    public virtual void OnEndDrag(Pointer pointer) => EndDrag?.Invoke(new(LayoutRect, pointer));
}
