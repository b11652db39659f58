namespace RodIroze.Games.Hats;

/// <summary>A knitted part, in any of the eight colours.</summary>
public sealed class SpriteColor : Component
{
    [FromScene] private List<Sprite> _spriteVariants;
    [FromScene] private Picture _spriteRenderer;

    public void SetSprite(int spriteVariantIndex) => _spriteRenderer.Sprite = _spriteVariants[spriteVariantIndex];
}
