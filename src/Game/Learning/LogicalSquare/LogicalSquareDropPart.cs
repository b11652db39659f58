using Quarn.Patterns.EventBus;

namespace RodIroze.Games.LogicalSquare;

/// <summary>A cell of the square: it shows its figure, or waits for it.</summary>
public sealed class LogicalSquareDropPart : Component, IPressable, IDropTarget
{
    [FromScene] private Picture _figure;
    [FromScene] private Picture _question;
    [FromScene] private Area _collider;
    [FromScene] private Animator _animator;
    // Column and row, from the upper left.
    [FromScene] private Vector2 _position;
    [Inject] private IEventBus _eventBus;

    public string Id { get; private set; } = "";

    public int Column => (int)_position.X;

    public int Row => (int)_position.Y;

    /// <summary>Open, and still without its figure.</summary>
    public bool Interactable { get; private set; }

    public void Init(Combination figure, bool hidden)
    {
        Id = figure.ID;
        _figure.Sprite = figure.Sprite;
        _figure.Enabled = !hidden;
        SetInteractable(hidden);
    }

    public void SetInteractable(bool enable) => Interactable = _question.Enabled = _collider.Enabled = enable;

    public void ShowQuestion() => _animator.Trigger("Show");

    public void Call() => _animator.Trigger("Call");

    /// <summary>"Here I am already."</summary>
    public void Shake() => _animator.Trigger("Shake");

    public void Finish() => _animator.Trigger("Finish");

    public void OnPointerDown(Pointer pointer) => Shake();

    public void OnDrop(Pointer pointer)
    {
        if (Interactable && LooseThing.InHand<LogicalSquareDragPart>(pointer) is { } part)
            _eventBus.Send(new LogicalSquareDropBusEvent(part, this));
    }
}
