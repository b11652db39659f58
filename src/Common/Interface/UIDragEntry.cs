namespace Utils.UI.DragDrop;

/// <summary>For developers: put onto a thing, it writes into the log which touches reach it.</summary>
public sealed class UIDragEntry : Component, IPressable, IReleasable, IDraggable
{
    public void OnPointerDown(Pointer pointer) => Log.Info(nameof(OnPointerDown), this);

    public void OnPointerUp(Pointer pointer) => Log.Info(nameof(OnPointerUp), this);

    public void OnBeginDrag(Pointer pointer) => Log.Info(nameof(OnBeginDrag), this);

    public void OnDrag(Pointer pointer) => Log.Info(nameof(OnDrag), this);

    public void OnEndDrag(Pointer pointer) => Log.Info(nameof(OnEndDrag), this);
}
