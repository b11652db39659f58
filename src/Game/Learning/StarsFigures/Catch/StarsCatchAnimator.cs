namespace RodIroze.Games.StarsFigures;

public sealed class StarsCatchAnimator : Component
{
    [FromScene] private Animator _animator;
    [FromScene] private string _introIdleState = "IntroIdle";
    [FromScene] private string _introShowTask = "IntroShowTask";
    [FromScene] private string _catchState = "Catch";
    [FromScene] private string _throwState = "Throw";
    [FromScene] private string _hideState = "Hide";
    [FromScene] private string _cheerState = "Cheer";

    public void IntroIdle() => _animator.Play(_introIdleState);

    public void IntroShowTask() => _animator.Play(_introShowTask);

    public void Catch() => _animator.Play(_catchState);

    public void Throw() => _animator.Play(_throwState);

    public void Hide() => _animator.Play(_hideState);

    /// <summary>Beside whatever it does: a hop, or a shake of the head.</summary>
    public void Answer(bool isRight) => _animator.Trigger(isRight ? "Right" : "Wrong");

    public void Cheer() => _animator.Play(_cheerState);
}
