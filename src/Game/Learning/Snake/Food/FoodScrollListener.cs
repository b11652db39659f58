namespace RodIroze.Games.Snake;

public sealed class FoodScrollListener : Component, IScrollListener
{
    [FromScene] private FoodScroll _scroll;

    public void UpdateScroll(Vector2 offset, float dt)
    {
        _scroll.WorldOffset -= offset;
        _scroll.UpdateScroll();
    }
}
