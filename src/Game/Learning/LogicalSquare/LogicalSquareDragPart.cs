using Quarn.Core;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.LogicalSquare;

/// <summary>A figure to drag. Dropped anywhere but on its cell, it flies back to its plate.</summary>
public sealed class LogicalSquareDragPart : Component, IPressable, IReleasable, IDraggable
{
    [FromScene] private Picture _figure;
    [FromScene] private BoolAnimator _boolAnimator;
    [FromScene] private Animator _animator;
    [FromScene] private SortGroup _sortingGroup;
    [FromScene] private Speaker _speaker;
    [FromScene] private float _returnSeconds = 0.3f;
    [FromScene] private float _landSeconds = 0.2f;
    [FromScene] private int _draggedOrder = 60;
    [FromScene] private int _order = 50;
    [Inject] private IEventBus _eventBus;
    private Combination _combination;
    private Pointer? _finger;
    private bool _isBlocked;

    public string Id => _combination.ID;

    /// <summary>In the hand of a child.</summary>
    public bool IsDragged => _finger != null;

    public void Init(Combination combination)
    {
        _combination = combination;
        _figure.Sprite = combination.Sticker;
    }

    public void Show() => _boolAnimator.SetValue(true);

    public void ShowImmediately() => _boolAnimator.SetValueImmediately(true);

    public void Bounce() => _animator.Trigger("Idle");

    /// <summary>Lies in its cell for good, like the figures that were there before.</summary>
    public void Correct(SceneObject cell)
    {
        _isBlocked = true;
        Tween.Kill(Object);
        Object.MoveTo(cell);
        Tween.Move(Object, cell.Position, _landSeconds).Completed += () => _figure.Sprite = _combination.Sprite;
        _animator.Trigger("Correct");
    }

    public void OnPointerDown(Pointer pointer)
    {
        if (_isBlocked)
            return;
        _animator.Set("Drag", true);
        _speaker.Play();
    }

    public void OnPointerUp(Pointer pointer)
    {
        if (!IsDragged)
            _animator.Set("Drag", false);
    }

    public void OnDrag(Pointer pointer)
    {
        if (_isBlocked)
            return;
        if (!IsDragged)
            Take(pointer);
        if (pointer == _finger)
            Object.Position = Camera.Main!.ToWorld(new Vector3(pointer.Position, 0)) with { Z = 0 };
    }

    public void OnEndDrag(Pointer pointer)
    {
        if (pointer != _finger)
            return;
        _finger = null;
        _animator.Set("Drag", false);
        _sortingGroup.Order = _order;
        if (!_isBlocked)
            Tween.Move(Object, Object.Parent!.Position, _returnSeconds);
    }

    private void Take(Pointer pointer)
    {
        _finger = pointer;
        // It may still be on its way home.
        Tween.Kill(Object);
        _animator.Set("Drag", true);
        _sortingGroup.Order = _draggedOrder;
        _eventBus.Send(new LogicalSquareDragBusEvent(this));
    }
}
