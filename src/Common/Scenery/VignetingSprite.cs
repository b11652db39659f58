namespace Quarn.Fx.Sprites;

/// <summary>A picture that always covers all that a camera sees.</summary>
public class VignetingSprite : Component
{
    private const float Spare = 0.1f;

    [FromScene] private Camera vignetingCamera;
    [FromScene] private Picture _spriteRenderer;

    protected override void OnFrame()
    {
        float height = 2 * vignetingCamera.HalfHeight;
        _spriteRenderer.Size = new Vector2(height * vignetingCamera.Aspect + Spare, height + Spare);
    }
}
