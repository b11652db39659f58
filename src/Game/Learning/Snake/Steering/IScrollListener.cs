namespace RodIroze.Games.Snake;

/// <summary>Moves with the world, which glides past the worm.</summary>
public interface IScrollListener
{
    /// <param name="offset">How far the worm has come in this frame.</param>
    void UpdateScroll(Vector2 offset, float dt);
}
