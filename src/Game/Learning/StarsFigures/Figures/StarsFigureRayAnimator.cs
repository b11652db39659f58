namespace RodIroze.Games.StarsFigures.Figures;

public sealed class StarsFigureRayAnimator : Component
{
    [FromScene] private Animator _animator;
    [FromScene] private string _dotted = "HiddenToDotted";
    [FromScene] private string _fill = "DottedToFill";
    [FromScene] private string _hide = "FillToHidden";

    public void Dotted() => _animator.Play(_dotted);

    public void Fill() => _animator.Play(_fill);

    public void Hide() => _animator.Play(_hide);
}
