namespace RodIroze.Games.StarsFigures.Star;

public sealed class StarAnimator : Component, ICatchableAnimator
{
    [FromScene] private Animator _animator;
    [FromScene] private string _idle = "Idle";
    [FromScene] private string _idleWithText = "IdleWithText";
    [FromScene] private string _move = "Move";
    [FromScene] private string _wait = "Wait";
    [FromScene] private string _no = "No";
    /// <summary>A share of the length of the state that begins.</summary>
    [FromScene] private float _transitionDuration = 0.25f;

    public void SetIdleState() => Set(_idle);

    public void SetIdleWithTextState() => Set(_idleWithText);

    public void SetMoveState() => Set(_move);

    public void SetWaitState() => Set(_wait);

    public void SetNoState() => Set(_no);

    private void Set(string state) => _animator.Play(state, blend: _transitionDuration);
}
