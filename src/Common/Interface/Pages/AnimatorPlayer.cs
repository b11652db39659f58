namespace Utils.UI.Scroll;

/// <summary>Plays the turn of a page, or holds it where a finger has brought it.</summary>
public sealed class AnimatorPlayer : Component
{
    [FromScene] private Animator _animator;
    [FromScene] private string _stateNone = "None";

    /// <summary>Pages move from right to left.</summary>
    [FromScene] private string _stateNext = "R2L";
    [FromScene] private string _statePrev = "L2R";

    public void PlayNext(float phase) => Show(_stateNext, phase, speed: 1);

    public void PlayPrev(float phase) => Show(_statePrev, phase, speed: 1);

    public void SetNextPhase(float phase) => Show(_stateNext, phase, speed: 0);

    public void SetPrevPhase(float phase) => Show(_statePrev, phase, speed: 0);

    public void PlayNone() => Show(_stateNone, 0, speed: 1);

    private void Show(string state, float phase, float speed)
    {
        _animator.Speed = speed;
        _animator.Play(state, 0, phase);
    }
}
