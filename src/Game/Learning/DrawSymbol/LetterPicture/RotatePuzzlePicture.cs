namespace RodIroze.Games.DrawSymbol;

public sealed class RotatePuzzlePicture : Component
{
    [FromScene] private Picture _back;
    [FromScene] private Picture _front;
    [FromScene] private Color _dark = new(0.67f, 0.62f, 0.76f);
    [FromScene] private float _darkenSeconds = 0.3f;

    public PictureConfig Config
    {
        set
        {
            _back.Sprite = value.Back;
            _front.Sprite = value.Front;
            _front.Object.LocalScale = new Vector3(value.PictureScale);
        }
    }

    public MaskMode SpriteMaskInteraction
    {
        set => _back.Masked = _front.Masked = value;
    }

    /// <summary>A piece is dark until it is right.</summary>
    public void SetDarkColor(bool dark)
    {
        foreach (var picture in new[] { _back, _front })
            Tween.Tint(picture, dark ? _dark : Color.White, _darkenSeconds);
    }
}
