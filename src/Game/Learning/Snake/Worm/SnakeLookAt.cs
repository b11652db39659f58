namespace RodIroze.Games.Snake;

/// <summary>The head looks where it goes.</summary>
public sealed class SnakeLookAt : Component, IScrollListener
{
    [FromScene] private SnakeDirection _direction;

    public void UpdateScroll(Vector2 offset, float dt) => _direction.SetDirection(offset.Length() > 1e-5f ? Vector2.Normalize(offset) : Vector2.Zero);
}
