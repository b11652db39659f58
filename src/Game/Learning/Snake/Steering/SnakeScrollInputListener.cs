using Quarn.Patterns.EventBus;

namespace RodIroze.Games.Snake;

/// <summary>Turns touches into where the worm wants to go, and how fast. It never turns back.</summary>
public sealed class SnakeScrollInputListener : Component
{
    [FromScene] private bool _useAngleLimit = true;
    /// <summary>Degrees to both sides of the way to the right.</summary>
    [FromScene] private float _angleLimit = 60;
    /// <summary>Units a second.</summary>
    [FromScene] private float _snakeVelocity = 1;
    [FromScene] private SceneObject _snakeHeadPosition;
    [FromScene] private SnakeScrollController _scrollController;
    [Inject] private IEventBus _eventBus;

    public bool IsActive { get; set; } = true;

    public void ForceStop() => _scrollController.QueryVelocity(0);

    public Vector2 LimitDirection(Vector2 direction)
    {
        if (!_useAngleLimit)
            return direction;
        float limit = _angleLimit * MathF.PI / 180, angle = Math.Clamp(MathF.Atan2(direction.Y, direction.X), -limit, limit);
        return new Vector2(MathF.Cos(angle), MathF.Sin(angle));
    }

    protected override void OnCreated()
    {
        _eventBus.Subscribe<SnakeInputEvent>(SnakeInputEventListener);
        _eventBus.Subscribe<SnakeStopInputEvent>(SnakeStopInputEventListener);
        _eventBus.Subscribe<SnakeShortInputEvent>(SnakeShortInputEventListener);
        _eventBus.Subscribe<SnakeEatEvent>(SnakeEatEventListener);
    }

    private void SnakeInputEventListener(SnakeInputEvent e)
    {
        if (!IsActive)
            return;
        TurnTo(e.WorldPosition);
        _scrollController.QueryVelocity(_snakeVelocity);
    }

    private void SnakeShortInputEventListener(SnakeShortInputEvent e)
    {
        if (!IsActive)
            return;
        TurnTo(e.WorldPosition);
        _scrollController.InstantVelocity(_snakeVelocity);
    }

    private void SnakeStopInputEventListener(SnakeStopInputEvent e)
    {
        if (IsActive)
            ForceStop();
    }

    private void SnakeEatEventListener(SnakeEatEvent e)
    {
        if (IsActive)
            _scrollController.StopInstant();
    }

    private void TurnTo(Vector2 place)
    {
        var head = _snakeHeadPosition.Position;
        var way = place - new Vector2(head.X, head.Y);
        _scrollController.Direction = LimitDirection(way.Length() > 1e-5f ? Vector2.Normalize(way) : Vector2.Zero);
    }
}
