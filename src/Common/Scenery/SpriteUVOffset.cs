namespace Quarn.Fx.Sprites;

/// <summary>A picture that moves within its frame and repeats. Its owner moves it: by <see cref="WorldOffset"/> and <see cref="UpdateScroll"/>.</summary>
public class SpriteUVOffset : Component
{
    [FromScene] private Vector2 _worldOffset;
    [FromScene] private string _offsetProperty = "_UVOffset";
    [FromScene] private Picture _sprite;

    public Vector2 WorldOffset { get => _worldOffset; set => _worldOffset = value; }

    public void UpdateScroll()
    {
        var size = _sprite.Bounds.Size;
        _worldOffset = new Vector2(_worldOffset.X % size.X, _worldOffset.Y % size.Y);
        _sprite.Scroll(_offsetProperty, new Vector2(_worldOffset.X / size.X, _worldOffset.Y / size.Y));
    }

    // A large one takes longer than a frame.
    protected override void OnCreated() => _sprite.Sprite?.BeginTexture();
}
