using Quarn.Localization;

namespace RodIroze.Games.StarsFigures.Figures;

/// <summary>A picture that stars make. Its stars' places and the lines between them stand below it.</summary>
public sealed class StarsFigure : Component
{
    [FromScene] private StarsFigureConfig _config;
    [FromScene] private DrawStarsFigureFillAnimator _fillAnimator;
    [FromScene] private Animator _animator;
    /// <summary>How it moves when it comes alive: a state of its animator.</summary>
    [FromScene] private string _life = "Hop";

    public string Id => _config.Id;

    public string Title => _config.Title;

    public LocalizedObject Audio => _config.Audio;

    public LocalizedObject Question => _config.Question;

    public int StarsCount => _config.StarsCount;

    public DrawStarsFigureFillAnimator FillAnimator => _fillAnimator;

    /// <summary>The finished picture flies, swims or beats until all have seen it.</summary>
    public void ComeAlive() => _animator.Play(_life);
}
