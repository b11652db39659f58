namespace Utils.UI.Scroll;

/// <summary>Follows one finger at a time. Places are in screen heights.</summary>
public sealed class UIDragReporter : Component, IDraggable
{
    private int? _handledPointer;
    private Vector2 _position;

    public event Action<Vector2>? start;
    public event Action<Vector2>? drag;
    public event Action<Vector2>? finish;

    public void OnBeginDrag(Pointer pointer)
    {
        if (_handledPointer != null)
            return;
        _handledPointer = pointer.Id;
        SetPosition(pointer);
        start?.Invoke(_position);
    }

    public void OnDrag(Pointer pointer)
    {
        if (_handledPointer != pointer.Id)
            return;
        SetPosition(pointer);
        drag?.Invoke(_position);
    }

    public void OnEndDrag(Pointer pointer)
    {
        if (_handledPointer != pointer.Id)
            return;
        SetPosition(pointer);
        EndCurrentDrag();
    }

    /// <summary>The finger may go on, but nobody follows it any more.</summary>
    public void EndCurrentDrag()
    {
        _handledPointer = null;
        finish?.Invoke(_position);
    }

    protected override void OnPaused(bool paused)
    {
        if (paused)
            EndCurrentDrag();
    }

    protected override void OnFocus(bool focused)
    {
        if (!focused)
            EndCurrentDrag();
    }

    private void SetPosition(Pointer pointer) => _position = pointer.Position / Screen.Height;
}
