namespace Utils.Tutorial;

/// <summary>The hand, or the circle below it: it comes down onto the place and lifts off again.</summary>
public sealed class TouchTutorialItem : Component
{
    [FromScene] private Picture uImage;
    [FromScene] private float scale = 1.2f;
    [FromScene] private float showDuration = 0.3f;
    [FromScene] private float hideDuration = 0.3f;
    private Vector3 _originScale;

    public Tween Show()
    {
        Object.Active = true;
        uImage.Color = uImage.Color.With(0);
        Object.LocalScale = _originScale * scale;
        return Glide(1, _originScale, showDuration);
    }

    public Tween Hide() => Glide(0, _originScale * scale, hideDuration).Call(() => Object.Active = false);

    protected override void OnCreated()
    {
        _originScale = Object.LocalScale;
        Object.Active = false;
    }

    private Tween Glide(float alpha, Vector3 size, float seconds)
    {
        Tween.Kill(this);
        var glide = Tween.Line()
            .With(Tween.Fade(uImage, alpha, seconds).By(Ease.InCubic))
            .With(Tween.Scale(Object, size, seconds).By(Ease.InCubic));
        glide.Id = this;
        return glide;
    }
}
