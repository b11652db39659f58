namespace MetaGame.Tutorials;

/// <summary>Cuts the shape of what is tapped out of the dimming.</summary>
public sealed class AutoTapSpriteMask : Component
{
    [FromScene] private Mask _spriteMask;
    [FromScene] private Sprite _defaultMask;
    private Picture? _mask;
    private float _scale = 1;

    public void Setup(Picture? mask, float scale)
    {
        (_mask, _scale) = (mask, scale);
        _spriteMask.Sprite = mask == null ? _defaultMask : mask.Sprite;
        UpdateTransform();
    }

    public void UpdateTransform(Vector3 position)
    {
        Object.Position = position;
        UpdateTransform();
    }

    private void UpdateTransform()
    {
        Object.Rotation = _mask == null ? Quaternion.Identity : _mask.Object.Rotation;
        Object.LocalScale = _mask == null ? new Vector3(_scale) : _mask.Object.Scale * _scale;
    }
}
