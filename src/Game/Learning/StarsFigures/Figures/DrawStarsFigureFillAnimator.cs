using Quarn.Core.Asyncs;

namespace RodIroze.Games.StarsFigures.Figures;

/// <summary>The finished picture of a figure, which comes and goes as a whole.</summary>
public sealed class DrawStarsFigureFillAnimator : Component
{
    [FromScene] private Picture _sprite;
    [FromScene] private float _fadeDuration = 0.3f;

    public void Show() => Tween.Fade(_sprite, 1, _fadeDuration).Forget();

    public void Hide() => Tween.Fade(_sprite, 0, _fadeDuration).Forget();
}
