using RodIroze.Games.StarsFigures;

namespace RodIroze.Games.CatchFish;

public sealed class CatchFishAnimator : Component, ICatchableAnimator
{
    [FromScene] private Animator _animator;
    [FromScene] private string _idle = "Idle";
    [FromScene] private string _idleWithText = "IdleWithText";
    [FromScene] private string _move = "Move";
    [FromScene] private string _wait = "Wait";
    [FromScene] private string _no = "WrongAnswer";
    [FromScene] private string _yes = "CorrectAnswer";
    /// <summary>A share of the length of the state that begins.</summary>
    [FromScene] private float _transitionDuration = 0.25f;

    public void SetIdleState() => Set(_idle);

    public void SetIdleWithTextState() => Set(_idleWithText);

    public void SetMoveState() => Set(_move);

    public void SetWaitState() => Set(_wait);

    public void SetNoState() => Set(_no);

    public void SetYesState() => Set(_yes);

    private void Set(string state) => _animator.Play(state, blend: _transitionDuration);
}
