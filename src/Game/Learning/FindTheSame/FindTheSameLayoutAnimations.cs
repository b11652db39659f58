namespace RodIroze.Games.FindTheSame;

/// <summary>What the lane does before the first round and after the last.</summary>
public sealed class FindTheSameLayoutAnimations : Component
{
    [FromScene] private Animator _animator;
    [FromScene] private string _finishTriggerName = "Finish";

    public Animator Animator => _animator;

    public void Finish() => _animator.Trigger(_finishTriggerName);
}
