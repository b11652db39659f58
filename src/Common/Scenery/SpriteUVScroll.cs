namespace Quarn.Fx.Sprites;

/// <summary>A picture that drifts sideways within its frame and repeats.</summary>
public class SpriteUVScroll : Component
{
    /// <summary>Units a second.</summary>
    [FromScene] private float _worldVelocity = 1;
    [FromScene] private string _offsetProperty = "_UVOffset";
    [FromScene] private Picture _sprite;
    private float _texturePosition;

    protected override void OnFrame()
    {
        _texturePosition = (_texturePosition + _worldVelocity / _sprite.Bounds.Size.X * Clock.Delta) % 1;
        _sprite.Scroll(_offsetProperty, new Vector2(_texturePosition, 0));
    }
}
