namespace GamesStartScene.Reward;

/// <summary>Shows one thing for the doll house, or nothing at all.</summary>
public sealed class MainMenuRewardPreview : Component
{
    [FromScene] private Picture _spriteRenderer;

    public void SetSprite(Sprite? sprite)
    {
        _spriteRenderer.Sprite = sprite;
        Object.Active = sprite != null;
    }
}
