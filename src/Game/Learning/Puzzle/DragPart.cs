using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.Puzzle;

/// <summary>A piece. In the tray all are equally large, in the hand it has the size of its place.</summary>
public sealed class DragPart : LooseThing
{
    [FromScene] private Picture _photo;
    /// <summary>White edge and shadow, until it lies in its place.</summary>
    [FromScene] private Picture _edge;
    [FromScene] private Area _touch;
    [FromScene] private SortGroup _sortingGroup;
    /// <summary>Under the frame and all loose pieces.</summary>
    [FromScene] private int _placedOrder = 5;
    [FromScene] private Speaker _speaker;
    [FromScene] private float _traySize = 2.4f;
    [FromScene] private float _scaleSeconds = 0.2f;
    [FromScene] private float _snapSeconds = 0.12f;
    [Inject] private PuzzleLayoutController _layoutController;
    [Inject] private IEventBus _eventBus;
    private Vector3 _originalScale, _layoutScale;

    public int Id { get; private set; }

    /// <param name="size">Of its cell, in units of the board.</param>
    public void Init(int id, Sprite photo, Sprite edge, Vector2 size)
    {
        (Id, _photo.Sprite, _edge.Sprite) = (id, photo, edge);
        _touch.Size = size;
        _originalScale = Object.Scale;
        _layoutScale = new Vector3(TrayScale(size));
    }

    public float TrayScale(Vector2 size) => _traySize / MathF.Max(size.X, size.Y);

    public void PutInto(PuzzlePartContainer slot)
    {
        Object.MoveTo(slot.Object, keepPlace: false);
        (Object.LocalPosition, Object.LocalScale) = (Vector3.Zero, _layoutScale);
        Object.Active = true;
    }

    public Promise Show()
    {
        Animator.Trigger("Show");
        return Animator.WaitStateEnterAsync("Show");
    }

    /// <summary>Home, for good.</summary>
    public void Snap(DropPart place)
    {
        IsBlocked = true;
        Tween.Kill(Object);
        Object.MoveTo(place.Object);
        Tween.Scale(Object, Vector3.One, _snapSeconds);
        Tween.Move(Object, Vector3.Zero, _snapSeconds, local: true).Completed += () =>
        {
            _edge.Object.Active = false;
            SetTouchable(false);
            _sortingGroup.Order = _placedOrder;
            Animator.Trigger("Correct");
        };
    }

    public void BackToPlace()
    {
        Tween.Scale(Object, _layoutScale, _scaleSeconds);
        FlyHome();
    }

    protected override void OnTouched() => _speaker.Play();

    protected override void OnTaken()
    {
        Tween.Scale(Object, _originalScale, _scaleSeconds);
        _eventBus.Send(new PuzzleDragBusEvent(this));
    }

    protected override void OnReleased()
    {
        // By its own middle, wherever the finger has hold of it.
        _eventBus.Send(new PuzzleDropBusEvent(this, _layoutController.PlaceAt(Object.Position, Id)));
    }
}
