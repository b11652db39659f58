using Quarn.Fx.Sprites;

namespace RodIroze.Games.Snake;

public sealed class SpriteScroll : Component, IScrollListener
{
    [FromScene] private SpriteUVOffset _spriteUVOffset;

    public void UpdateScroll(Vector2 offset, float dt)
    {
        _spriteUVOffset.WorldOffset += offset;
        _spriteUVOffset.UpdateScroll();
    }
}
