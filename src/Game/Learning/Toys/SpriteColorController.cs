namespace RodIroze.Games.MixMixBox;

/// <summary>A part that wears the round's colour.</summary>
public sealed class SpriteColorController : Component
{
    [FromScene] private List<Sprite> _spriteVariants;
    [FromScene] private Picture _spriteRenderer;

    public void SetSprite(int spriteVariantIndex) => _spriteRenderer.Sprite = _spriteVariants[spriteVariantIndex];
}
