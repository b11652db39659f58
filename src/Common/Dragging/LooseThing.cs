/// <summary>A thing to drag. It follows the finger that took it, and flies home to its parent's place unless somebody keeps it.</summary>
public abstract class LooseThing : Component, IPressable, IReleasable, IDraggable
{
    private const int Lift = 10;

    [FromScene] private Animator _animator;
    [FromScene] private SortGroup _sortGroup;
    [FromScene] private Area _area;
    [FromScene] private float _returnSeconds = 0.45f;
    private Pointer? _finger;
    private Vector3 _grip;

    /// <summary>In the hand of a child.</summary>
    public bool IsDragged => _finger != null;

    /// <summary>Stays where it is, also when a finger still holds it.</summary>
    public bool IsBlocked { get; set; }

    protected Animator Animator => _animator;

    /// <summary>A finger may take it.</summary>
    protected virtual bool IsFree => !IsDragged && !IsBlocked && _area.Enabled;

    /// <summary>Where it lies when nobody holds it, in the world.</summary>
    protected virtual Vector3 Home => Object.Parent!.Position;

    /// <summary>What this finger may drop: not what another one holds, nor what it never got hold of.</summary>
    public static T? InHand<T>(Pointer pointer) where T : LooseThing => pointer.Dragged?.Get<T>() is { } thing && thing._finger == pointer ? thing : null;

    /// <summary>Fingers feel it. Switched off, it only stays in the hand that has it.</summary>
    public void SetTouchable(bool value) => _area.Enabled = value;

    public void OnPointerDown(Pointer pointer)
    {
        if (IsFree)
        {
            _animator.Set("Drag", true);
            OnTouched();
        }
        else if (!IsDragged)
        {
            OnTouchedInVain();
        }
    }

    public void OnPointerUp(Pointer pointer)
    {
        if (!IsDragged)
            _animator.Set("Drag", false);
    }

    public void OnDrag(Pointer pointer)
    {
        // Not only when the drag begins: a finger that is too quick gets the thing as soon as it is free.
        if (IsFree)
            Take(pointer);
        if (pointer == _finger && !IsBlocked)
            Follow(PlaceOf(pointer) + _grip);
    }

    public void OnEndDrag(Pointer pointer)
    {
        if (pointer != _finger)
            return;
        _finger = null;
        _animator.Set("Drag", false);
        if (IsBlocked)
        {
            Settle();
            return;
        }
        // It lies on nothing: nobody has put it there.
        if (pointer.IsCancelled)
            Object.Position = Home;
        OnReleased();
    }

    protected virtual void OnTouched()
    {
    }

    /// <summary>It can't be taken at the moment, but every touch deserves an answer.</summary>
    protected virtual void OnTouchedInVain()
    {
    }

    protected abstract void OnTaken();

    /// <param name="place">Where the finger has it.</param>
    protected virtual void Follow(Vector3 place) => Object.Position = place;

    /// <summary>Nobody has kept it.</summary>
    protected virtual void OnReleased() => FlyHome();

    protected Tween FlyHome(float? seconds = null)
    {
        var flight = Tween.Move(Object, Home, seconds ?? _returnSeconds);
        // Over the others until it is there, or taken again.
        flight.Completed += Settle;
        flight.Killed += Settle;
        return flight;
    }

    /// <summary>Over the others, until it settles.</summary>
    protected void Raise() => _sortGroup.Order += Lift;

    protected void Settle() => _sortGroup.Order -= Lift;

    internal static Vector3 PlaceOf(Pointer pointer) => Camera.Main!.ToWorld(new Vector3(pointer.Position, 0)) with { Z = 0 };

    private void Take(Pointer pointer)
    {
        _finger = pointer;
        // Held where the finger touches it, or by its middle when the finger has run ahead.
        var finger = PlaceOf(pointer);
        _grip = Object.Position - (_area.Contains(finger) ? finger : Vector3.Transform(new Vector3(_area.Center, 0), Object.ToWorld));
        // It may still be on its way home.
        Tween.Kill(Object);
        _animator.Set("Drag", true);
        Raise();
        OnTaken();
    }
}
