namespace Quarn.Game.LearnWrite;

/// <summary>Tells where a finger drags a knob, until somebody has had enough of it.</summary>
public sealed class DragPointEvents : Component, IDraggable
{
    private bool _drag;

    public event Action<Vector2>? dragBegin;

    public event Action<Vector2>? drag;

    public event Action<Vector2>? dragEnd;

    /// <summary>The rest of this drag doesn't count.</summary>
    public void ResetDrag() => _drag = false;

    public void OnBeginDrag(Pointer pointer)
    {
        _drag = true;
        dragBegin?.Invoke(pointer.Position);
    }

    public void OnDrag(Pointer pointer)
    {
        if (_drag)
            drag?.Invoke(pointer.Position);
    }

    public void OnEndDrag(Pointer pointer)
    {
        if (!_drag)
            return;
        _drag = false;
        dragEnd?.Invoke(pointer.Position);
    }
}
