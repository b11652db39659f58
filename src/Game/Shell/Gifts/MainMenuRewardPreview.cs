using Zuraverov.Config;

namespace GamesStartScene.Reward;

/// <summary>Shows one thing for the doll house, or nothing at all.</summary>
public sealed class MainMenuRewardPreview : Component
{
    [FromScene] private Picture _spriteRenderer;
    [FromScene] private float _size = 2;

    public void SetSprite(Sprite? sprite)
    {
        _spriteRenderer.ShowIn(sprite, _size);
        Object.Active = sprite != null;
    }
}
