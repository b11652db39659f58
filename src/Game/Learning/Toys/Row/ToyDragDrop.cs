using Quarn.Patterns.EventBus;

namespace RodIroze.Games.MixMixBox;

/// <summary>A toy in a row. Dropped on another one, it changes places with it.</summary>
public sealed class ToyDragDrop : LooseToy, IDropTarget
{
    [FromScene] private float _width;
    /// <summary>What is seen of it, without its shadow.</summary>
    [FromScene] private SceneObject _figure;
    [FromScene] private float _leapHeight = 4.4f;
    [Inject] private IEventBus _eventBus;
    private Vector3 _startPosition;

    /// <summary>The place in the row where it belongs.</summary>
    public int Id { get; private set; }

    /// <summary>The place where it stands.</summary>
    public int CurrentId { get; set; }

    public float Width => _width;

    protected override Vector3 Home => Vector3.Transform(_startPosition, Object.Parent!.ToWorld);

    public void Init(int id) => Id = CurrentId = id;

    public bool IsCorrect() => Id == CurrentId;

    public void SetPosition(Vector3 position) => Object.LocalPosition = _startPosition = position;

    public void SetPositionTween(Vector3 position, float duration)
    {
        IsBlocked = true;
        _startPosition = position;
        Tween.Kill(Object);
        // Two that change places would pass through each other: the one that goes to the left leaps over the other.
        if (Object.LocalPosition.X - position.X > _width / 2)
        {
            Object.LocalPosition -= Vector3.UnitZ;
            Tween.Jump(_figure, Vector3.Zero, _leapHeight / Object.LocalScale.Y, duration, local: true);
        }

        Tween.Move(Object, position, duration, local: true).Completed += () => IsBlocked = false;
    }

    public void OnDrop(Pointer pointer)
    {
        if (InHand<ToyDragDrop>(pointer) != null)
            _eventBus.Send(new ToyMixDropBusEvent(this));
    }

    protected override void OnTaken()
    {
        base.OnTaken();
        _eventBus.Send(new ToyMixDragBusEvent(this));
    }

    // Only sideways: the row stays a row.
    protected override void Follow(Vector3 place) => Object.Position = Object.Position with { X = place.X };
}
