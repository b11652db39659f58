namespace RodIroze.Games.Snake;

public sealed class SnakeAnimator : Component
{
    [FromScene] private Animator _animator;
    [FromScene] private string _mouthOpened = "MouthOpened";
    [FromScene] private string _eatTrigger = "Eat";
    [FromScene] private string _stunTrigger = "Stun";

    public void SetMouthOpen(bool isOpen) => _animator.Set(_mouthOpened, isOpen);

    public void Eat() => _animator.Trigger(_eatTrigger);

    public void Stun() => _animator.Trigger(_stunTrigger);
}
