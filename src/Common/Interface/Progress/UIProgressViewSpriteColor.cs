namespace Utils.UI.Progress;

/// <summary>A picture that changes its colour on the way.</summary>
public sealed class UIProgressViewSpriteColor : UIProgressViewBase
{
    [FromScene] private Picture sprite;
    [FromScene] private Color zero = new(0, 1, 0);
    [FromScene] private Color one = new(1, 0, 0);

    protected override void OnSetProgress(float value)
    {
        float t = Math.Clamp(value, 0, 1);
        sprite.Color = new Color(
            float.Lerp(zero.R, one.R, t), float.Lerp(zero.G, one.G, t), float.Lerp(zero.B, one.B, t), float.Lerp(zero.A, one.A, t));
    }
}
