namespace Quarn.Core;

/// <summary>Shows and hides an element by one switch of its animator, and never waits for it.</summary>
public class VisibleAnimator : Component
{
    [FromScene] private Animator _animator;
    [FromScene] private string _visibleParameter = "Visible";

    public Animator animator => _animator;

    /// <summary>What was asked for last, even while the element still fades.</summary>
    public bool isVisible => _animator.Get<bool>(_visibleParameter);

    public void SetVisible(bool value) => _animator.Set(_visibleParameter, value);
}
