namespace Quarn.Game.LearnWrite;

/// <summary>Shows whether the child is on the right way.</summary>
public sealed class DragPointAnimator : Component
{
    [FromScene] private string _autoComplete = "AutoComplete";
    [FromScene] private string _correct = "Correct";
    [FromScene] private Animator _animator;

    public void Correct() => _animator.Set(_correct, true);

    public void InCorrect() => _animator.Set(_correct, false);

    public void AutoComplete() => _animator.Trigger(_autoComplete);
}
