using Quarn.Patterns.EventBus;

namespace RodIroze.Games.Sequence;

/// <summary>A washed sock. Dropped anywhere but on its gap, it flies back into the tub.</summary>
public sealed class DragSock : Component, IDraggable
{
    [FromScene] private Picture _spriteRenderer;
    [FromScene] private int _dragSorting = 60;
    [FromScene] private int _defaultSorting = 50;
    [FromScene] private float _returnSeconds = 0.3f;
    [FromScene] private float _hangSeconds = 0.2f;
    [FromScene] private SortGroup _sortingGroup;
    [FromScene] private Animator _animator;
    [FromScene] private Area _collider;
    [FromScene] private DragField _dragField;
    [Inject] private IEventBus _eventBus;
    private string _id = "";
    private Vector3 _startPosition, _grip;
    private Pointer? _finger;
    private bool _isBlocked;

    /// <summary>In the hand of a child.</summary>
    public bool IsDragged => _finger != null;

    public string GetId() => _id;

    public void Init(string id, Sprite sprite)
    {
        _id = id;
        _spriteRenderer.Sprite = sprite;
        _startPosition = Object.Position;
    }

    public void Show() => _animator.Trigger("Show");

    public void Bounce()
    {
        if (!_isBlocked && !IsDragged)
            _animator.Trigger("Bounce");
    }

    public void OnDrag(Pointer pointer)
    {
        // Not only when the drag begins: a finger that is too quick gets the sock as soon as the other hand is empty.
        if (!_isBlocked && !_dragField.IsSockDragged)
            Take(pointer);
        if (pointer == _finger)
            Object.Position = PlaceOf(pointer) + _grip;
    }

    public void OnEndDrag(Pointer pointer)
    {
        if (pointer != _finger)
            return;
        LetGo();
        _collider.Enabled = true;
        ReturnToDefaultPosition();
    }

    /// <summary>It hangs on the line from now on.</summary>
    public void Correct(SceneObject dropTransform, SceneObject target)
    {
        _isBlocked = true;
        LetGo();
        _sortingGroup.Order = _defaultSorting;
        Tween.Kill(Object);
        Object.MoveTo(dropTransform);
        // The line swings meanwhile.
        Tween.Turn(Object, Vector3.Zero, _hangSeconds, local: true);
        Tween.Turn(_spriteRenderer.Object, target.LocalAngles, _hangSeconds, local: true);
        Tween.Move(Object, Vector3.Transform(target.Position, dropTransform.ToLocal), _hangSeconds, local: true).Completed += () => _animator.Trigger("Bounce");
    }

    private static Vector3 PlaceOf(Pointer pointer) => Camera.Main!.ToWorld(new Vector3(pointer.Position, 0)) with { Z = 0 };

    private void Take(Pointer pointer)
    {
        Tween.Kill(Object);
        _finger = pointer;
        _grip = Object.Position - PlaceOf(pointer);
        // What lies under the finger gets the drop.
        _collider.Enabled = false;
        _sortingGroup.Order = _dragSorting;
        _animator.Set("Drag", true);
        _eventBus.Send(new SequenceDragBusEvent(_id, this));
    }

    private void LetGo()
    {
        _finger = null;
        _animator.Set("Drag", false);
    }

    private void ReturnToDefaultPosition() =>
        Tween.Move(Object, _startPosition, _returnSeconds).Completed += () => _sortingGroup.Order = _defaultSorting;
}
